using Core.UI.Texts;
using Gameplay.Currencies.Purchases;

namespace Gameplay.Currencies.PurchaseButtons;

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
        new ByGameCurrencyPercentPurchaseStrategy(regs.Resolve<IGameCurrencyService>()!, currencyType);
}
