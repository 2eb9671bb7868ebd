using Infrastructure.Stores;
using Services.Store.Products;

namespace Services.Store;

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
