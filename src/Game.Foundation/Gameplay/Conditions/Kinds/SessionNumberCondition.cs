using Services.Profile;

namespace Gameplay.Conditions.Kinds;

/// <summary>Compares how often this player has started the game.</summary>
public sealed class SessionNumberConditionConfig(int sessionIndex, CompareTypeEnum compareType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.SessionNumber), baseArgs)
{
    public SessionNumberConditionConfig() : this(0, CompareTypeEnum.NONE) { }

    public int SessionIndex { get; private set; } = sessionIndex;
    public CompareTypeEnum CompareType { get; private set; } = compareType;
}

public sealed class SessionNumberConditionRuntime(SessionNumberConditionConfig config, IProfileService profile) : ConditionRuntime(config)
{
    readonly CommonProfileComponent _sessions = profile.GetProfileComponent<CommonProfileComponent>();

    protected internal override void OnStart()
    {
        Watch<EventHandler>(h => _sessions.DataComponentChanged += h, h => _sessions.DataComponentChanged -= h, (_, _) => CheckIfReady());
        CheckIfReady();
    }

    protected override bool Evaluate() => ConditionUtils.CheckComparisonIsPassed(config.CompareType, _sessions.SessionNumber, config.SessionIndex);
}

public sealed class SessionNumberConditionRuntimeFactory(IProfileService profile)
    : ConditionRuntimeFactory<SessionNumberConditionConfig>(config => new SessionNumberConditionRuntime(config, profile));
