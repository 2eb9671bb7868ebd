namespace Core.UI.Fly;

public sealed class FlyCallback(Action<FlyParams>? beforeFly = null, Action? oneItemArrived = null, Action? flyEnd = null)
{
    public void RiseBeforeFly(FlyParams args) => beforeFly?.Invoke(args);
    public void RiseOneItemArrived() => oneItemArrived?.Invoke();
    public void RiseFlyEnd() => flyEnd?.Invoke();
}
