using System.Diagnostics.CodeAnalysis;
using Core.UI.Tooltips;
using Gameplay.Currencies.PriceTables;
using Gameplay.Currencies.Purchases;
using Services.Configuration;

namespace Gameplay.Currencies;

/// <summary>The player's balances, and what can be bought with them.</summary>
public interface IGameCurrencyService : IService
{
    event Action<PurchaseResultInfo> PurchaseEnded;

    /// <summary>Told of every purchase that the balances did not cover.</summary>
    ISoftPurchaseErrorHandler? SoftPurchaseErrorHandler { set; }

    IPercentService PercentService { get; }

    /// <summary>It is over when this returns: callbacks and events have run.</summary>
    void Purchase(SoftPurchaseRequest request);

    /// <summary>False when nothing has a price there; otherwise the callback tells the outcome.</summary>
    bool TryPurchaseByStrategy(PurchaseByStrategyParams? args);

    /// <summary>A price in advertisements is always covered.</summary>
    bool IsEnough(PurchaseRequestDescription description, out Price? price);

    /// <summary>Whether the balances cover every currency of the price, advertisements like any other.</summary>
    bool IsEnough(Price price);

    bool TryGetPrice(PurchaseRequestDescription description, [NotNullWhen(true)] out Price? price);

    event Action<BalanceChangeInfo> BalanceChanged;
    event Action AnythingChanged;

    ITooltipsService? TooltipsService { set; }

    /// <summary>0 for a currency without a balance.</summary>
    int GetBalanceValue(string balanceType);

    /// <summary>Null, and logged, for a currency without a balance.</summary>
    BalanceModel? GetBalanceModel(string currencyType);

    /// <summary>How the thing is paid for; null when it has no price.</summary>
    IPurchaseStrategy? GetPurchaseStrategy(PurchaseRequestDescription description, string location);

    /// <summary>Everybody has heard of the change when this returns.</summary>
    void ChangeBalance(BalanceChangeParam args, TooltipShowParams? tooltipShowParams = null);

    void ResetValue(BalanceChangeParam args);

    /// <summary>Adds a table of prices. The first to name a product decides about it.</summary>
    void RegisterPrices(IConfigProxy<LeveledPricesConfig> prices);
}
