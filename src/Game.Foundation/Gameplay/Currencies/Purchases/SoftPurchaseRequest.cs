namespace Gameplay.Currencies.Purchases;

/// <param name="requestPoint">Where the purchase is asked for.</param>
/// <param name="productInfo">Describes the product in reports.</param>
public sealed class SoftPurchaseRequest(
    string productId, IPriceGetter priceGetter, PurchaseCallback? callback, string requestPoint, string productInfo = "")
{
    public string ProductId { get; } = productId;
    public string RequestPoint { get; } = requestPoint;
    public string ProductInfo { get; } = productInfo;

    /// <summary>Looked up on each reading.</summary>
    public Price? Price => priceGetter.Price;

    public void Success() => callback?.Success();
    public void Failed(FailArgs failArgs) => callback?.Failed(failArgs);

    public override string ToString() => $"SoftPurchaseRequest: RequestPoint: {RequestPoint} Id: {ProductId}, PriceGetter: {priceGetter}, Callback: {callback}";
}
