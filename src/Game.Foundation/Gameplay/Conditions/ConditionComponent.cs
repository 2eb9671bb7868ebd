namespace Gameplay.Conditions;

/// <summary>Lets a template react to a condition of the project configuration.</summary>
public sealed class ConditionComponent : Component
{
    ConditionRuntime? _condition;

    /// <summary>The configuration key of the condition.</summary>
    public string ConditionConfigId { get; set; } = "";

    /// <summary>Stops listening once the condition has passed.</summary>
    public bool UnsubscribeOnPass { get; set; }

    /// <summary>Raised at every check while the condition holds.</summary>
    public EngineEvent Passed { get; } = new();

    public EngineEvent NotPassed { get; } = new();

    protected override void OnStart()
    {
        _condition = GlobalRegs.Regs.Need<IGameConditionsService>().CreateConditionByConfigName(ConditionConfigId);
        _condition.Checked += Actualize;
        Actualize();
    }

    protected override void OnDestroyed()
    {
        _condition?.Checked -= Actualize;
        _condition?.Dispose();
    }

    void Actualize()
    {
        if (!_condition!.IsPassed)
        {
            NotPassed.Invoke();
            return;
        }
        Passed.Invoke();
        if (UnsubscribeOnPass) _condition.Checked -= Actualize;
    }
}
