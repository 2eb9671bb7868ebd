namespace Gameplay.Currencies.PriceTables;

public sealed class RangedParametricPriceProvider(RangedParametricPriceConfig config) : IParametricPriceProvider
{
    public Price? CalculatePrice(PurchaseRequestDescription? description) => description is ParametricPurchaseRequestDescription progress
        ? new([new(config.BalanceId, config.GetCurveConfig(progress.Index).Evaluate(progress.NormalizedCurrentToMax))])
        : null;
}
