using Core.UI;
using Core.UI.Buttons;
using Core.UI.Popups;
using Services.Commands;
using Services.Configuration;
using Services.Store.Products;

namespace Features.Shop.Popup;

public sealed record ShopPopupId : IPopupId
{
    public string PopupId => "Shop";
}

/// <param name="first">What the player came for; without it the shop opens at its beginning.</param>
public sealed class ShopPopupOpenParams(string showPoint, PopupCallbacks? callbacks = null, ShopProductGroupEnum? first = null)
    : PopupOpenParams(showPoint, callbacks: callbacks)
{
    public ShopProductGroupEnum? First => first;
}

/// <summary>Fills the shop with a tile for each product, once.</summary>
public sealed class ShopPopupViewModel : PopupViewModel
{
    readonly IShopPopupView _view;
    readonly IShopService _shopService;
    readonly IConfigProxy<ShopConfig> _config;

    public ShopPopupViewModel(
        PopupContainerViewModel container, IShopPopupView view, IShopService shopService, IConfigProxy<ShopConfig> config, ILogsService logsService,
        IEventBus eventBus)
        : base(container, view, logsService, eventBus)
        => (_view, _shopService, _config) = (view, shopService, config);

    protected override void InitImpl()
    {
        var canvas = Canvas.Size;
        _view.SetGridSpacingX(_config.Config.GetGridSpacingX(canvas.X));
        _view.SetGridSpacingY(_config.Config.GetGridSpacingY(canvas.Y));
        _view.SetGridPaddingTop(_config.Config.GetGridPaddingTop(canvas.Y));

        foreach (var product in _shopService.AllProductModels)
        {
            var tile = _view.GetItemView(product.ViewName).Make();
            tile.Name = product.Id;
            var view = tile.Get<ShopItemView>()!;
            view.Init(product);
            _view.AddItemView(product.ProductGroup, view);
        }
    }

    // Not earlier: until now the content has no size.
    protected override void ShowImpl(PopupOpenParams? openParams) => _view.ScrollTo((openParams as ShopPopupOpenParams)?.First);
}

public interface IShopPopupView : IPopupView
{
    /// <summary>The template of that name; without one, the first.</summary>
    Template GetItemView(string viewName);

    /// <summary>Puts a tile into the section of its group; without one, into the last.</summary>
    void AddItemView(ShopProductGroupEnum productGroup, ShopItemView view);

    /// <summary>To the section of a group; without one, to the top.</summary>
    void ScrollTo(ShopProductGroupEnum? productGroup);

    void SetGridSpacingX(float spacingX);
    void SetGridSpacingY(float spacingY);
    void SetGridPaddingTop(float paddingTop);

    /// <summary>Lays out the section of a group.</summary>
    /// <param name="rows">Has no effect: a section grows with its tiles.</param>
    /// <param name="viewRatioHW">Width by height of a tile.</param>
    void UpdateGrid(ShopProductGroupEnum productGroup, int columns, int rows, float viewRatioHW);
}

/// <param name="View">Makes an object with a <see cref="ShopItemView"/>.</param>
public sealed record ItemViewPreset(string ViewName, Template View);

/// <summary>A section of the shop. Its object is shown with its first tile.</summary>
/// <param name="LayoutGroup">Places the section's tiles, which lie right below it.</param>
public sealed record ShopContentGroupInfo(ShopProductGroupEnum Group, GridLayout LayoutGroup);

public sealed class ShopPopupView : PopupView, IShopPopupView
{
    public required BaseButtonEx CloseButton { get; init; }
    public required ScrollArea ScrollArea { get; init; }

    public required IReadOnlyList<ItemViewPreset> ItemViews { get; init; }
    public required IReadOnlyList<ShopContentGroupInfo> ContentGroups { get; init; }

    protected override IEnumerable<BaseButtonEx?> CloseButtons => [CloseButton];

    public Template GetItemView(string viewName) => (ItemViews.FirstOrDefault(preset => preset.ViewName == viewName) ?? ItemViews[0]).View;

    public void AddItemView(ShopProductGroupEnum productGroup, ShopItemView view)
    {
        var section = GetLayout(productGroup).SceneObject;
        section.SetActive(true);
        view.SetParent(section.Transform);
    }

    public void ScrollTo(ShopProductGroupEnum? productGroup)
    {
        float above = 0;
        if (ContentGroups.FirstOrDefault(section => section.Group == productGroup) is { } wanted)
        {
            RectTransform section = wanted.LayoutGroup.RectTransform!, all = ScrollArea.Content!;
            above = (all.Rect.MaxY - section.LocalPosition.Y - section.Rect.MaxY) / MathF.Max(1, all.Size.Y - ScrollArea.RectTransform!.Size.Y);
        }
        ScrollArea.Position = new(0, above);
    }

    public void SetGridSpacingX(float spacingX) => ForEachLayout(layout => layout.Spacing = layout.Spacing with { X = spacingX });
    public void SetGridSpacingY(float spacingY) => ForEachLayout(layout => layout.Spacing = layout.Spacing with { Y = spacingY });
    public void SetGridPaddingTop(float paddingTop) => ForEachLayout(layout => layout.Padding = layout.Padding with { Top = paddingTop });

    public void UpdateGrid(ShopProductGroupEnum productGroup, int columns, int rows, float viewRatioHW)
    {
        var layout = GetLayout(productGroup);
        layout.Columns = columns;
        layout.Cell = layout.Cell with { Y = layout.Cell.X / viewRatioHW };
    }

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs) => new ShopPopupViewModel(
        container, this, regs.Need<IShopService>(),
        regs.Config<ShopConfig>(ShopProjectConfigKeyEnum.ShopConfig),
        regs.Need<ILogsService>(), regs.Need<IEventBus>());

    GridLayout GetLayout(ShopProductGroupEnum group) => (ContentGroups.FirstOrDefault(section => section.Group == group) ?? ContentGroups[^1]).LayoutGroup;

    void ForEachLayout(Action<GridLayout> change)
    {
        foreach (var section in ContentGroups) change(section.LayoutGroup);
    }
}

/// <summary>Opens the shop.</summary>
public sealed class ShopButtonView : SceneBehaviourEx
{
    /// <summary>The one of the same object unless the template names another one.</summary>
    public BaseButtonEx Button { get => field ??= SceneObject.Get<BaseButtonEx>()!; init; } = null!;

    /// <summary>Where the button stands, for reports.</summary>
    public required string ShowPoint { get; init; }

    /// <summary>The section that the shop opens with.</summary>
    public ShopProductGroupEnum? First { get; init; }

    protected override void OnEnabled() => Button.Clicked += OnClicked;
    protected override void OnDisabled() => Button.Clicked -= OnClicked;

    void OnClicked() => GlobalRegs.Regs.Resolve<IShopService>()?.TryOpenShop(ShowPoint, new(AddRule: CommandAddRuleEnum.SkipIfExists), first: First);
}
