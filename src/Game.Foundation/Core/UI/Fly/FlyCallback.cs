namespace Core.UI.Fly;

/// <summary>What whoever lets something fly does around it. An action that fails is logged: the flight goes on, and others wait for its end.</summary>
public sealed class FlyCallback(Action<FlyParams>? beforeFly = null, Action? oneItemArrived = null, Action? flyEnd = null)
{
    public void RiseBeforeFly(FlyParams args) => Run(() => beforeFly?.Invoke(args));
    public void RiseOneItemArrived() => Run(oneItemArrived);
    public void RiseFlyEnd() => Run(flyEnd);

    static void Run(Action? action)
    {
        try { action?.Invoke(); }
        catch (Exception e) { EngineConsole.Error("An action around a flight failed.", e); }
    }
}
