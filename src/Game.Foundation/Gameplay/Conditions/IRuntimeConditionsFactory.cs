namespace Gameplay.Conditions;

/// <summary>Makes live conditions of every kind that has a factory here.</summary>
public interface IRuntimeConditionsFactory
{
    /// <summary>A missing configuration and an unknown kind give a condition that always passes.</summary>
    ConditionRuntime GetRuntimeCondition(Func<GameConditionConfig?> configGetter);

    void RegisterRuntimeConditionFactory(string id, IConditionRuntimeFactory factory);
}
