namespace Gameplay.Conditions.Runtimes;

/// <summary>Stands in where nothing is configured, or nothing that could be understood. It never raises an event.</summary>
public sealed class AlwaysTrueConditionRuntime() : ConditionRuntime(null)
{
    public override bool IsPassed => true;

    protected override void OnDispose() { }
}
