using Services.Configuration;

namespace Gameplay.Currencies.PriceTables;

public interface IPriceProvider
{
    Price? GetPrice(PurchaseRequestDescription? description);
    void RegisterPriceConfig(IConfigProxy<LeveledPricesConfig> prices);
}

/// <summary>Computes the prices of one product.</summary>
public interface IParametricPriceProvider
{
    Price? CalculatePrice(PurchaseRequestDescription? description);
}
