namespace Gameplay.Conditions;

/// <summary>Makes the live conditions of one kind.</summary>
public interface IConditionRuntimeFactory
{
    ConditionRuntime Create(GameConditionConfig config);
}
