using Core.UI;
using Core.UI.Buttons;
using Features.Shop.Products;
using Gameplay.Rewards;
using Gameplay.Rewards.Popup;
using Services.Store.Products;

namespace Features.Shop.Popup;

public interface IShopItemView
{
    ShopProductGroupEnum ProductGroup { get; }
}

/// <summary>The tile of one product: tells its template what there is to show, and buys when it is tapped.</summary>
public class ShopItemView : SceneBehaviourEx, IShopItemView
{
    readonly List<SceneObject> _subRewards = [];
    ShopProductModel? _model;
    RewardEntity[]? _shownRewards;

    public required BaseButtonEx Button { get; init; }

    /// <summary>Holds the pictures of the rewards; without it there are none.</summary>
    public Transform? SubRewardsContainer { get; init; }

    public SubRewardViewsConfig? SubRewardViews { get; init; }

    // Outputs for the template.
    public EngineEventString PriceChanged { get; } = new();
    public EngineEventString CurrencyChanged { get; } = new();
    public EngineEventString IdChanged { get; } = new();
    public EngineEventString InfoChanged { get; } = new();
    public EngineEventString ProductTypeChanged { get; } = new();
    public EngineEventString LimitInfoChanged { get; } = new();
    public EngineEvent CurrencyAvailable { get; } = new();
    public EngineEvent CurrencyNotAvailable { get; } = new();
    public EngineEvent BecameEnabled { get; } = new();
    public EngineEvent BecameDisabled { get; } = new();
    public EngineEvent BecameAvailableToPurchase { get; } = new();
    public EngineEvent BecameUnavailableToPurchase { get; } = new();
    public EngineEvent LimitOn { get; } = new();
    public EngineEvent LimitOff { get; } = new();
    public EngineEvent DiscountOn { get; } = new();
    public EngineEvent DiscountOff { get; } = new();
    public EngineEventString DiscountChanged { get; } = new();
    public EngineEvent FirstPurchaseBonusOn { get; } = new();
    public EngineEvent FirstPurchaseBonusOff { get; } = new();
    public EngineEventString FirstPurchaseBonusInfoChanged { get; } = new();

    public ShopProductGroupEnum ProductGroup => _model?.ProductGroup ?? default;

    public void Init(ShopProductModel model)
    {
        _model = model;
        model.Updated += Refresh;
        AfterInit(model);
        Refresh();
    }

    protected virtual void AfterInit(ShopProductModel model) { }
    protected virtual void AfterRefresh() { }
    protected virtual void OnClicked() => _model?.Buy("shop");

    protected override void OnEnabled() => Button.Clicked += OnClicked;
    protected override void OnDisabled() => Button.Clicked -= OnClicked;
    protected override void OnDestroyed() => _model?.Dispose();

    void Refresh()
    {
        var model = _model!;
        if (model.PriceInfo is { } price)
        {
            string currency = price.Currency?.ToLowerInvariant() ?? "";
            PriceChanged.Invoke(price.PriceString);
            CurrencyChanged.Invoke(currency);
            (currency.Length > 0 ? CurrencyAvailable : CurrencyNotAvailable).Invoke();
        }
        IdChanged.Invoke(model.Id);
        ProductTypeChanged.Invoke(model.ShopProductType.ToString().ToLowerInvariant());
        (model.IsEnabled ? BecameEnabled : BecameDisabled).Invoke();
        InfoChanged.Invoke(model.Info);

        if (model.IsLimitOn) LimitInfoChanged.Invoke(model.RuntimeLimitInfo);
        (model.IsLimitOn ? LimitOn : LimitOff).Invoke();
        (model.IsEnabled && !model.IsLimitReached ? BecameAvailableToPurchase : BecameUnavailableToPurchase).Invoke();
        ShowRewards(model.Rewards);

        bool hasBonus = model.IsFirstPurchaseBonusAvailable;
        (hasBonus ? FirstPurchaseBonusOn : FirstPurchaseBonusOff).Invoke();
        if (hasBonus) FirstPurchaseBonusInfoChanged.Invoke(model.FirstPurchaseBonusInfo);

        var discount = model.DiscountInfo is { IsOn: true } on ? on : (ShopProductDiscountInfo?)null;
        (discount is null ? DiscountOff : DiscountOn).Invoke();
        if (discount is not null) DiscountChanged.Invoke(discount.Value.Info);
        AfterRefresh();
    }

    /// <summary>A limit refreshes the tile every second; the rewards stay the same.</summary>
    void ShowRewards(RewardEntity[] rewards)
    {
        if (SubRewardsContainer is null || rewards == _shownRewards) return;
        _shownRewards = rewards;
        foreach (var old in _subRewards) old.Destroy();
        _subRewards.Clear();
        foreach (var reward in rewards)
        {
            if (SubRewardViews?.GetRewardItemView(reward) is not { } template) continue;
            var made = template.Make();
            made.Transform.SetParent(SubRewardsContainer);
            made.Get<RewardItemView>()!.Setup(new(reward, _model!.RewardViewScaleFactor), isHidden: true);
            _subRewards.Add(made);
        }
    }
}

/// <summary>The looks of rewards on tiles, by kind. A kind without one is not shown.</summary>
/// <param name="Configs">Each template makes an object with a <see cref="RewardItemView"/>.</param>
public sealed record SubRewardViewsConfig(IReadOnlyDictionary<RewardTypeEnum, Template> Configs)
{
    public Template? GetRewardItemView(RewardEntity reward) => Configs.GetValueOrDefault(reward.RewardType);
}
