using Infrastructure.Stores;
using Services.Store.Products;

namespace Services.Store;

/// <param name="ProductId">The product's id in the game, or in the store.</param>
/// <param name="IsUseDefaultRewardApplier">False if the success callback hands over the goods.</param>
public sealed record IAPPurchaseRequest(string ProductId, string RequestPoint, IAPPurchaseCallback? Callback = null, bool IsUseDefaultRewardApplier = true);

public sealed class IAPPurchaseCallback(Action? success, Action<FailArgs>? error = null) : Callback(success, error);

/// <param name="ProductId">That of the store.</param>
/// <param name="Callback">Called only if the purchase can't begin.</param>
public sealed record IAPStorePurchaseRequest(string ProductId, IAPPurchaseCallback Callback);

/// <param name="IapProductConfig">Null for a product that is no longer configured.</param>
public readonly record struct IAPPurchasedProductInfo(StoreProduct Product, IAPProductConfig? IapProductConfig);

public sealed class IAPPurchaseFailArgs(StoreProduct product, StorePurchaseFailure failure)
    : FailArgs(FailReasonEnum.Custom, $"{failure.Message} {failure.Reason}")
{
    public StoreProduct Product { get; } = product;
    public string FailInfo => Reason!;
}

/// <summary>A price for display.</summary>
/// <param name="Currency">Null or empty for money, whose currency is part of the text.</param>
public readonly record struct StorePricesInfo(string? Currency, float Value, string PriceString);

public static class IAPPurchaseGameEvents
{
    /// <summary>Fire it to buy without knowing the service.</summary>
    public sealed class CallIAPPurchaseEvent(IAPPurchaseRequest request) : GameEvent
    {
        public IAPPurchaseRequest Request { get; } = request;
    }

    public sealed class IAPPurchaseStartedEvent(StoreProduct product, IAPPurchaseRequest? request) : GameEvent
    {
        public StoreProduct Product { get; } = product;
        public IAPPurchaseRequest? IAPPurchaseRequest { get; } = request;
    }

    /// <summary>The player has the goods.</summary>
    public sealed class IAPPurchaseSucceedEvent(StoreProduct product, IAPProductConfig? iapProductConfig, string storeName) : GameEvent
    {
        public StoreProduct Product { get; } = product;
        public IAPProductConfig? IAPProductConfig { get; } = iapProductConfig;
        public string StoreName { get; } = storeName;
    }

    public sealed class IAPPurchaseFailedEvent(IAPPurchaseFailArgs args) : GameEvent
    {
        public IAPPurchaseFailArgs Args { get; } = args;
    }
}
