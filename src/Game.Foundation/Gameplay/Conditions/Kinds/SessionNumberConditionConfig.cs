namespace Gameplay.Conditions.Kinds;

/// <summary>Compares how often this player has started the game.</summary>
public sealed class SessionNumberConditionConfig(int sessionIndex, CompareTypeEnum compareType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.SessionNumber), baseArgs)
{
    public SessionNumberConditionConfig() : this(0, CompareTypeEnum.NONE) { }

    public int SessionIndex { get; private set; } = sessionIndex;
    public CompareTypeEnum CompareType { get; private set; } = compareType;
}
