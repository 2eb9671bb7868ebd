namespace Gameplay.Currencies.Purchases;

public sealed record PurchaseByStrategyParams(PurchaseRequestDescription? PurchaseRequestDescription, PurchaseCallback? PurchaseCallback = null)
{
    public void Success() => PurchaseCallback?.Success();
    public void Fail(FailArgs failArgs) => PurchaseCallback?.Failed(failArgs);
}
