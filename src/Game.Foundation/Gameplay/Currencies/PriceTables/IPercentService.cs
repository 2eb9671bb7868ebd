namespace Gameplay.Currencies.PriceTables;

/// <summary>Turns a price in percent into an amount.</summary>
public interface IPercentService
{
    /// <summary>Balances have changed, and with them such prices.</summary>
    event Action? Updated;

    int GetWidthdrawDelta(string currencyId, float percent, float multiplier = 1);
}
