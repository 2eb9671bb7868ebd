using System.Numerics;
using Core.UI.Buttons;
using Core.UI.Popups;
using Services.Configuration;
using Services.Store.Products;

namespace Features.Shop.Popup;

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

    public Template GetItemView(string viewName) => (ItemViews.FirstOrDefault(preset => preset.ViewName == viewName) ?? ItemViews[0]).View;

    public void AddItemView(ShopProductGroupEnum productGroup, ShopItemView view)
    {
        var section = (ContentGroups.FirstOrDefault(section => section.Group == productGroup) ?? ContentGroups[^1]).LayoutGroup.SceneObject;
        section.SetActive(true);
        view.SetParent(section.Transform);
    }

    public void ScrollToTop() => ScrollArea.Position = Vector2.Zero;
    public void SetGridSpacingX(float spacingX) => ForEachLayout(layout => layout.Spacing = layout.Spacing with { X = spacingX });
    public void SetGridSpacingY(float spacingY) => ForEachLayout(layout => layout.Spacing = layout.Spacing with { Y = spacingY });
    public void SetGridPaddingTop(float paddingTop) => ForEachLayout(layout => layout.Padding = layout.Padding with { Top = paddingTop });

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs) => new ShopPopupViewModel(
        container, this, regs.Resolve<IShopService>()!,
        new KeyedConfigProxy<ShopConfig>(nameof(ShopProjectConfigKeyEnum.ShopConfig), regs.Resolve<IProjectConfigService>()!),
        regs.Resolve<ILogsService>()!, regs.Resolve<IEventBus>());

    protected override void AfterInit(PopupContainerViewModel container) => CloseButton.Clicked += OnClosePopupButtonClicked;
    protected override void DoBeforeShow(PopupOpenParams? openParams) { }
    protected override void AfterDestroy() => CloseButton.Clicked -= OnClosePopupButtonClicked;

    void ForEachLayout(Action<GridLayout> change)
    {
        foreach (var section in ContentGroups) change(section.LayoutGroup);
    }
}
