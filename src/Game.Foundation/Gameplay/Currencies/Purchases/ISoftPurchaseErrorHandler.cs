namespace Gameplay.Currencies.Purchases;

/// <summary>Helps a player who could not pay.</summary>
public interface ISoftPurchaseErrorHandler
{
    void HandleError(string requestPoint, string productId, PurchaseFailArgs failArgs, Callback? callback);
}
