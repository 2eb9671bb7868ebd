namespace Gameplay.Currencies;

/// <summary>What a feature asks to buy.</summary>
/// <param name="requestPoint">Where the purchase is asked for.</param>
public abstract class PurchaseRequestDescription(string requestPoint, int priceMultiplier = 1)
{
    public string RequestPoint { get; } = requestPoint;
    public int PriceMultiplier { get; } = priceMultiplier;
    public string Info => $"ProductId: {GetProductId()} | ProductLevel: {GetProductLevel()} | PriceMultiplier: {PriceMultiplier}";

    public abstract string GetProductId();
    public abstract int GetProductLevel();
}

public sealed class GenericRequestDescription(string productId, int productLevel, string requestPoint, int priceMultiplier = 1)
    : PurchaseRequestDescription(requestPoint, priceMultiplier)
{
    public override string GetProductId() => productId;
    public override int GetProductLevel() => productLevel;
}

/// <summary>Its price may be computed from how far the player has come.</summary>
public abstract class ParametricPurchaseRequestDescription(string requestPoint) : PurchaseRequestDescription(requestPoint)
{
    /// <summary>Which range of a ranged formula.</summary>
    public abstract int Index { get; }

    /// <summary>Progress within the range, from 0 to 1.</summary>
    public abstract float NormalizedCurrentToMax { get; }
}
