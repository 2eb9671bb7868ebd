using Core.UI.Texts;
using Gameplay.Currencies.Purchases;

namespace Gameplay.Currencies.PurchaseButtons;

/// <summary>Pays a price in a currency of the game.</summary>
public sealed class SoftPurchaseStrategy(IGameCurrencyService gameCurrencyService, string currencyType) : IPurchaseStrategy
{
    PurchaseRequestDescription? _description;

    public string ProductId => _description?.GetProductId() ?? "";
    public Price? Price { get; private set; }
    public PurchaseButtonStrategyEnum StrategyType => PurchaseButtonStrategyEnum.GameCurrency;

    /// <summary>Asks for the price anew.</summary>
    public bool IsEnough => _description != null && gameCurrencyService.IsEnough(_description, out _);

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
        new SoftPurchaseStrategy(regs.Resolve<IGameCurrencyService>()!, currencyType);
}
