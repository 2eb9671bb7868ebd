namespace Gameplay.Currencies.PriceTables;

public sealed class SoftGrowthPriceProvider(SmoothGrowthWithCapParametricPriceConfig config) : IParametricPriceProvider
{
    public Price CalculatePrice(PurchaseRequestDescription? description) => new([new(config.BalanceType, GetValue(description?.GetProductLevel() ?? 0))]);

    int GetValue(int level)
    {
        if (level <= 0) return config.StartPrice;
        double growth = Math.Pow(Math.Max(0, level - config.Offset), config.ExponentialFactor);
        double share = 1 - Math.Exp(-config.GrowthRate * growth);
        // A price below zero would pay the player.
        return Math.Max(0, int.CreateSaturating(Math.Round(((double)config.MaxPrice - config.StartPrice) * share + config.StartPrice)));
    }
}
