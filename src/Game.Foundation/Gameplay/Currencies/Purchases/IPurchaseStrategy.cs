using Core.UI.Texts;

namespace Gameplay.Currencies.Purchases;

public enum PurchaseButtonStrategyEnum { None = 0, GameCurrency = 10, ByWatchAds = 20, GameCurrencyPercent = 30 }

/// <summary>One way to pay: what the button shows, and what a tap does.</summary>
public interface IPurchaseStrategy : IDisposable
{
    string ProductId { get; }
    Price? Price { get; }

    /// <summary>Tells the player what was paid.</summary>
    string PurchaseResultInfo { get; }

    bool IsEnough { get; }
    PurchaseButtonStrategyEnum StrategyType { get; }
    void Purchase(PurchaseByStrategyParams args);
    void Setup(Price price, PurchaseRequestDescription description);
    (string Currency, string Price) PriceDescriptionInfo { get; }
}

public sealed record PurchaseByStrategyParams(PurchaseRequestDescription? PurchaseRequestDescription, PurchaseCallback? PurchaseCallback = null)
{
    public void Success() => PurchaseCallback?.Success();
    public void Fail(FailArgs failArgs) => PurchaseCallback?.Failed(failArgs);
}

/// <summary>Makes one kind of strategy.</summary>
public interface IPurchaseStrategyCreator
{
    /// <param name="location">Where on the screen it is bought; advertisements are chosen by it.</param>
    IPurchaseStrategy Create(PurchaseButtonStrategyEnum strategyType, string currencyType, string location);
}

public interface IPurchaseButtonStrategyFactory
{
    /// <summary>Null for a way to pay that does not exist here.</summary>
    IPurchaseStrategy? GetStrategy(PurchaseButtonStrategyEnum strategyType, string currencyType, string location);
}

/// <summary>Each feature that adds a way to pay registers its creator here.</summary>
public sealed class PurchaseButtonStrategyFactory : IPurchaseButtonStrategyFactory
{
    readonly Dictionary<PurchaseButtonStrategyEnum, IPurchaseStrategyCreator> _creators = [];

    public void Register(PurchaseButtonStrategyEnum strategyType, IPurchaseStrategyCreator creator) => _creators[strategyType] = creator;

    public IPurchaseStrategy? GetStrategy(PurchaseButtonStrategyEnum strategyType, string currencyType, string location) =>
        _creators.GetValueOrDefault(strategyType)?.Create(strategyType, currencyType, location);
}

/// <summary>Pays a price in a currency of the game.</summary>
public sealed class SoftPurchaseStrategy(IGameCurrencyService gameCurrencyService, string currencyType) : IPurchaseStrategy
{
    PurchaseRequestDescription? _description;

    public string ProductId => _description?.GetProductId() ?? "";
    public Price? Price { get; private set; }
    public PurchaseButtonStrategyEnum StrategyType => PurchaseButtonStrategyEnum.GameCurrency;

    /// <summary>Looks the price up each time.</summary>
    public bool IsEnough => _description is not null && gameCurrencyService.IsEnough(_description, out _);

    public (string Currency, string Price) PriceDescriptionInfo => (currencyType, PriceText);
    public string PurchaseResultInfo => $"-{PriceText}";

    string PriceText => $"{Price?.GetSumPrice(currencyType)}{TextSpriteConsts.ToTextSpriteTag(currencyType)}";

    public void Setup(Price price, PurchaseRequestDescription description) => (Price, _description) = (price, description);
    public void Purchase(PurchaseByStrategyParams args) => gameCurrencyService.TryPurchaseByStrategy(args);
    public void Dispose() { }
}

public sealed class ByGameCurrencyPurchaseStrategyCreator(IRegs regs) : IPurchaseStrategyCreator
{
    public IPurchaseStrategy Create(PurchaseButtonStrategyEnum strategyType, string currencyType, string location) =>
        new SoftPurchaseStrategy(regs.Need<IGameCurrencyService>(), currencyType);
}

/// <summary>Pays a share of a balance, whatever that is at the moment: always affordable.</summary>
public sealed class ByGameCurrencyPercentPurchaseStrategy(IGameCurrencyService gameCurrencyService, string currencyType) : IPurchaseStrategy
{
    PurchaseRequestDescription? _description;
    int _lastPaid;

    public string ProductId => _description?.GetProductId() ?? "";
    public Price? Price { get; private set; }
    public PurchaseButtonStrategyEnum StrategyType => PurchaseButtonStrategyEnum.GameCurrencyPercent;
    public bool IsEnough => true;
    public (string Currency, string Price) PriceDescriptionInfo => (Price?.FirstCurrency ?? "", $"-{Percent}%");
    public string PurchaseResultInfo => $"-{_lastPaid}{TextSpriteConsts.ToTextSpriteTag(currencyType)}";

    long Percent => Price?.FirstPriceValue ?? 0;

    public void Setup(Price price, PurchaseRequestDescription description) => (Price, _description) = (price, description);

    public void Purchase(PurchaseByStrategyParams args) => gameCurrencyService.Purchase(new(
        ProductId,
        new FuncPrice(() =>
        {
            _lastPaid = gameCurrencyService.PercentService.GetWidthdrawDelta(currencyType, Percent);
            return new([new(currencyType, _lastPaid)]);
        }),
        new(args.Success),
        _description?.RequestPoint ?? "",
        args.PurchaseRequestDescription?.Info ?? ""));

    public void Dispose() { }
}

public sealed class ByGameCurrencyPercentPurchaseStrategyCreator(IRegs regs) : IPurchaseStrategyCreator
{
    public IPurchaseStrategy Create(PurchaseButtonStrategyEnum strategyType, string currencyType, string location) =>
        new ByGameCurrencyPercentPurchaseStrategy(regs.Need<IGameCurrencyService>(), currencyType);
}
