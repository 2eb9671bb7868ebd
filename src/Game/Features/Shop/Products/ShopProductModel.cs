using Core.UI.Localization;
using Core.UI.Popups;
using Features.Shop.Limits;
using Gameplay.Currencies.Purchases;
using Gameplay.Rewards;
using Services.Store;
using Services.Store.Products;

namespace Features.Shop.Products;

/// <summary>What every product of the shop is made with.</summary>
/// <param name="StateProvider">Null for a product that is always available.</param>
/// <param name="RuntimeLimit">Null for what can be bought as often as the player likes.</param>
public sealed record ShopProductContext(
    ShopProductConfig Config, IShopProductStateProvider? StateProvider, IRuntimeLimit? RuntimeLimit, IProductPurchaseResultHandler ResultHandler,
    ILocalizationService LocalizationService);

/// <summary>One product as the shop shows and sells it. The view that shows it disposes it.</summary>
public abstract class ShopProductModel : IDisposable
{
    readonly ShopProductContext _context;

    protected ShopProductModel(ShopProductContext context)
    {
        _context = context;
        context.StateProvider?.StateChanged += DoUpdate;
        context.RuntimeLimit?.Changed += DoUpdate;
    }

    /// <summary>Something that the player sees of it has changed.</summary>
    public event Action? Updated;

    public string Id => ProductConfig.Id;
    public ShopProductTypeEnum ShopProductType => _context.Config.ShopProductType;
    public ShopProductGroupEnum ProductGroup => _context.Config.ShopProductGroup;
    public int SortOrder => _context.Config.ViewDescription.SortOrder;
    public string ViewName => _context.Config.ViewDescription.ViewName;

    /// <summary>Width by height.</summary>
    public float ShopItemViewRatioHW => (float)_context.Config.ViewDescription.SizePercentX / _context.Config.ViewDescription.SizePercentY;

    public abstract bool IsEnough { get; }

    /// <summary>Null for what has no price.</summary>
    public abstract StorePricesInfo? PriceInfo { get; }

    /// <summary>What the player gets, in words.</summary>
    public abstract string Info { get; }

    public int? RewardCount => ProductConfig.DefaultReward0?.Count;
    public RewardEntity[] Rewards => ProductConfig.DefaultRewardsOrEmptyArray;

    /// <summary>The scale of its rewards' pictures.</summary>
    public virtual float RewardViewScaleFactor => 1;

    public virtual bool IsFirstPurchaseBonusAvailable => false;
    public string FirstPurchaseBonusInfo => ProductConfig.FirstBuyRewardsInfo?.FirstReward?.ToBeautyString() ?? "";
    public virtual ShopProductDiscountInfo? DiscountInfo => null;

    public bool IsEnabled => _context.StateProvider?.State is null or ShopProductStateEnum.Available;
    public bool IsLimitOn => _context.RuntimeLimit is not null;
    public string RuntimeLimitInfo => _context.RuntimeLimit?.Info ?? "";
    public bool IsLimitReached => _context.RuntimeLimit?.IsLimitReached ?? false;

    protected abstract ProductConfig ProductConfig { get; }
    protected ILocalizationService LocalizationService => _context.LocalizationService;

    /// <summary>Does nothing while the product isn't available.</summary>
    public void Buy(string requestPoint)
    {
        if (IsEnabled && !IsLimitReached) DoBuy(requestPoint);
    }

    public virtual void Dispose()
    {
        _context.StateProvider?.StateChanged -= DoUpdate;
        _context.RuntimeLimit?.Changed -= DoUpdate;
        Updated = null;
        GC.SuppressFinalize(this);
    }

    protected abstract void DoBuy(string requestPoint);

    protected void DoUpdate()
    {
        Updated?.Invoke();
        AfterUpdate();
    }

    protected virtual void AfterUpdate() { }

    protected void DoOnPurchaseSuccess()
    {
        _context.ResultHandler.PurchaseSuccess(this);
        _context.RuntimeLimit?.Increment();
    }

    protected void DoOnPurchaseFailed(FailArgs failArgs) => _context.ResultHandler.PurchaseFailed(this, failArgs as PurchaseFailArgs);
}

public readonly record struct ShopProductDiscountInfo(float DiscountPercent, string Info)
{
    public bool IsOn => DiscountPercent > 0;
}

public enum ShopProductStateEnum { AlreadyReceived = 0, Available = 1 }

/// <summary>Tells whether a product is available at the moment.</summary>
public interface IShopProductStateProvider
{
    event Action? StateChanged;
    ShopProductStateEnum State { get; }
}

/// <summary>For a product that is always available.</summary>
public sealed class SoftShopProductStateProvider : IShopProductStateProvider
{
    public event Action? StateChanged { add { } remove { } }
    public ShopProductStateEnum State => ShopProductStateEnum.Available;
}

public interface IShopProductAvailabilityResolver
{
    /// <summary>Null for a product that is always available.</summary>
    IShopProductStateProvider? GetStateProvider(string productId);

    void RegisterAvailability(string productId, IShopProductStateProvider provider);
}

public sealed class ShopProductAvailabilityResolver : IShopProductAvailabilityResolver
{
    readonly Dictionary<string, IShopProductStateProvider> _providers = [];

    public IShopProductStateProvider? GetStateProvider(string productId) => _providers.GetValueOrDefault(productId);
    public void RegisterAvailability(string productId, IShopProductStateProvider provider) => _providers[productId] = provider;
}

/// <summary>Tells the player how a purchase went.</summary>
public interface IProductPurchaseResultHandler
{
    void PurchaseSuccess(ShopProductModel productModel);

    /// <param name="failArgs">Null when the store or an advertisement has failed.</param>
    void PurchaseFailed(ShopProductModel productModel, PurchaseFailArgs? failArgs);
}

public sealed class ShopProductPurchaseResultHandler(IPopupsService popupsService, ILocalizationService localizationService) : IProductPurchaseResultHandler
{
    /// <summary>Shows nothing: the player sees the rewards themselves.</summary>
    public void PurchaseSuccess(ShopProductModel productModel) { }

    public void PurchaseFailed(ShopProductModel productModel, PurchaseFailArgs? failArgs)
    {
        if (failArgs?.ReasonType != FailReasonEnum.NotEnough) return;
        popupsService.ShowPopup(new InfoPopupId(), new InfoPopupOpenParams(
            localizationService.Get(ShopLocalizationConsts.PURCHASE_NOT_ENOUGH), localizationService.Get(ShopLocalizationConsts.PURCHASE_BUTTON_OK)));
    }
}
