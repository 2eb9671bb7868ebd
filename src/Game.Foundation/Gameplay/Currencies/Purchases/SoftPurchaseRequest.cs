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

/// <summary>A price that is looked up when the purchase is carried out.</summary>
public interface IPriceGetter
{
    Price? Price { get; }
}

public sealed class FuncPrice(Func<Price?> getPrice) : IPriceGetter
{
    public Price? Price => getPrice();
}

public sealed class ByDescriptionPrice(PurchaseRequestDescription description, IGameCurrencyService gameCurrencyService) : IPriceGetter
{
    public Price? Price => gameCurrencyService.TryGetPrice(description, out var price) ? price : null;

    public override string ToString() => $"{Price}";
}

public sealed class PurchaseCallback(Action? purchaseSucceedCallback = null, Action<FailArgs>? purchaseFailedCallback = null)
{
    public void Success() => purchaseSucceedCallback?.Invoke();
    public void Failed(FailArgs failArgs) => purchaseFailedCallback?.Invoke(failArgs);
}

public readonly record struct PurchaseResultInfo(SoftPurchaseRequest Request, Price? Price, PurchaseFailArgs? PurchaseFailArgs = null)
{
    public bool IsSuccess => PurchaseFailArgs is null;

    public override string ToString()
    {
        long value = Price?.FirstPriceValue ?? 0;
        return $"{(value < 0 ? "-" : "+")}\t{Math.Abs(value):D9}\t{Price?.FirstCurrency}\t{Request.RequestPoint}"
            + $"\tPurchaseFail\t{PurchaseFailArgs}\tIsSuccess\t{IsSuccess}";
    }
}

/// <param name="id">The product's id.</param>
public sealed class PurchaseFailArgs(string id, FailReasonEnum reasonType, string? reason = null) : FailArgs(reasonType, reason)
{
    public string Id { get; } = id;

    public override string ToString() => $"PurchaseFailArgs: {base.ToString()}";
}

/// <summary>Helps a player who could not pay.</summary>
public interface ISoftPurchaseErrorHandler
{
    void HandleError(string requestPoint, string productId, PurchaseFailArgs failArgs, Callback? callback);
}
