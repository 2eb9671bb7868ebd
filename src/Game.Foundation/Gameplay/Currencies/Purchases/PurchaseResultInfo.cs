namespace Gameplay.Currencies.Purchases;

public readonly record struct PurchaseResultInfo(SoftPurchaseRequest Request, Price? Price, PurchaseFailArgs? PurchaseFailArgs = null)
{
    public bool IsSuccess => PurchaseFailArgs is null;

    public override string ToString()
    {
        var value = Price?.FirstPriceValue ?? 0;
        return $"{(value < 0 ? "-" : "+")}{Math.Abs(value):D9}\t{Price?.FirstCurrency}\t{Request.RequestPoint}\tPurchaseFail\t{PurchaseFailArgs}\tIsSuccess\t{IsSuccess}";
    }
}
