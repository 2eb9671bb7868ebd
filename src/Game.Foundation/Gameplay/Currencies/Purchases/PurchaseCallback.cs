namespace Gameplay.Currencies.Purchases;

public sealed class PurchaseCallback(Action? purchaseSucceedCallback = null, Action<FailArgs>? purchaseFailedCallback = null)
{
    public void Success() => purchaseSucceedCallback?.Invoke();
    public void Failed(FailArgs failArgs) => purchaseFailedCallback?.Invoke(failArgs);
}
