using System.Globalization;
using Infrastructure.Stores;
using Services.Storage.Runtime;
using Services.Store.Products;

namespace Services.Store;

/// <summary>The store as the purchase service sees it.</summary>
public interface IStoreProxy
{
    string AppStoreName { get; }
    bool IsInited { get; }

    /// <summary>Without a network such a store can't sell.</summary>
    bool NeedsInternet { get; }

    /// <summary>Null until the store has come up.</summary>
    IReadOnlyList<StoreProduct>? Products { get; }

    /// <summary>The listener has to hand over the goods before it returns.</summary>
    event Action<StoreProduct>? PurchaseSuccess;

    event Action<IAPPurchaseFailArgs>? PurchaseFailed;

    /// <summary>Whether the store has come up.</summary>
    Task<bool> InitAsync(IAPInitParams args);

    void BuyProduct(IAPStorePurchaseRequest request);
    void RestorePurchases();
}

public sealed class IAPInitParams(IIAPProductConfigsProvider productConfigsProvider)
{
    public IAPProductConfig[] ProductInfos => productConfigsProvider.GetAllConfigs();
}

/// <summary>Talks to the platform's store.</summary>
public sealed class DefaultEngineStoreProxy : IStoreProxy
{
    const float StartTimeout = 10, ConfirmationDelay = 2;

    readonly IStoreLibrary _store;
    readonly IFileIOService _files;
    readonly ILogsService _logsService;

    public DefaultEngineStoreProxy(IStoreLibrary store, IFileIOService files, ILogsService logsService)
    {
        (_store, _files, _logsService) = (store, files, logsService);
        store.PurchaseDelivered += ProcessPurchase;
        store.PurchaseFailed += OnPurchaseFailed;
        store.PurchaseDeferred += product => logsService.Info($"Purchase deferred: {product.Definition.Id}");
    }

    public string AppStoreName => _store.Store.ToString();
    public bool IsInited => Products is not null;
    public bool NeedsInternet => _store.NeedsInternet;
    public IReadOnlyList<StoreProduct>? Products { get; private set; }

    public event Action<StoreInitializationResult>? Initialized;
    public event Action<StoreProduct>? PurchaseSuccess;
    public event Action<IAPPurchaseFailArgs>? PurchaseFailed;

    public async Task<bool> InitAsync(IAPInitParams args)
    {
        if (IsInited) return true;
        var start = StartAsync([.. args.ProductInfos.Select(CreateDefinition)]);
        // Other services wait for this one, so it doesn't wait long for the store. A store that comes up later still sells.
        if (await Task.WhenAny(start, MainLoop.Seconds(StartTimeout)) != start) _logsService.Error($"The store has not come up in {StartTimeout} seconds.");
        return IsInited;
    }

    public StoreProduct? GetProduct(string productId) => Products?.FirstOrDefault(product => product.Definition.Id == productId);

    /// <summary>"USD4.99"; empty for what has no price, and null until the store has come up.</summary>
    public string? GetPrice(string productId)
    {
        if (!IsInited) return null;
        if (GetProduct(productId) is not { } product) _logsService.Error($"{productId} there is no such IAP!");
        else if (product.Metadata is not { } sold) _logsService.Error("targetProductMetadata there is no such IAP!");
        else return string.Create(CultureInfo.InvariantCulture, $"{sold.IsoCurrencyCode}{sold.LocalizedPrice}");
        return "";
    }

    public void BuyProduct(IAPStorePurchaseRequest request)
    {
        if (Products is null) Refuse(FailReasonEnum.NotReady, $"Buy {request.ProductId} FAIL. Not initialized.");
        else if (Products.FirstOrDefault(known => known.IsSoldAs(request.ProductId)) is not { IsAvailableToPurchase: true } product)
            Refuse(FailReasonEnum.NotAvailable, "BuyProductID: FAIL. Not purchasing product, either is not found or is not available for purchase");
        else
        {
            _logsService.Info($"Purchasing product asychronously: '{product.Definition.Id}'");
            _store.InitiatePurchase(product);
        }

        void Refuse(FailReasonEnum reason, string message)
        {
            _logsService.Error(message);
            request.Callback.Error(new CommonFailArgs(reason, message));
        }
    }

    public void RestorePurchases()
    {
        if (!IsInited)
        {
            _logsService.Error("RestorePurchases FAIL. Not initialized.");
        }
        else if (OperatingSystem.IsIOS() || OperatingSystem.IsMacOS())
        {
            _logsService.Info("RestorePurchases started ...");
            _store.RestoreTransactions(answer =>
                _logsService.Info($"RestorePurchases continuing: {answer}. If no further messages, no purchases available to restore."));
        }
        else
        {
            _logsService.Error($"RestorePurchases FAIL. Not supported on this platform. Current = {ClientConfigUtils.PlatformName}");
        }
    }

    async Task StartAsync(StoreProductDefinition[] definitions)
    {
        try
        {
            Products = await _store.InitializeAsync(definitions);
            _logsService.Verbose("Initialized");
        }
        catch (Exception error)
        {
            _logsService.Exception("The store does not come up.", error);
        }
        Initialized?.Invoke(new(IsInited));
    }

    StoreProductDefinition CreateDefinition(IAPProductConfig config) =>
        new(config.Id, config.GetStoreSpecificProductId(AppStoreName), config.GetProductType(), config.IsEnabled);

    void ProcessPurchase(StoreProduct purchase)
    {
        _logsService.Info($"[purchaseEventArgs = {purchase}]");
        PurchaseSuccess?.Invoke(purchase);
        ConfirmWhenSavedAsync(purchase).Forget();
    }

    /// <summary>Confirms a purchase when its goods are saved. Until then the store delivers it again at each start.</summary>
    async Task ConfirmWhenSavedAsync(StoreProduct purchase)
    {
        do await MainLoop.Seconds(ConfirmationDelay);
        while (!_files.Flush());
        _logsService.Info($"Confirming purchase of {purchase.Definition.Id}");
        _store.ConfirmPurchase(purchase);
    }

    void OnPurchaseFailed(StoreProduct product, StorePurchaseFailure failure)
    {
        _logsService.Error($"Product: {product.Definition.StoreSpecificId} | FailureDescription: {failure}");
        PurchaseFailed?.Invoke(new(product, failure));
    }
}

public readonly record struct StoreInitializationResult(bool IsInited);
