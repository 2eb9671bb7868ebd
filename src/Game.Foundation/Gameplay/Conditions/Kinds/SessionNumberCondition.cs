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

public sealed class SessionNumberConditionRuntime : ConditionRuntime
{
    readonly SessionNumberConditionConfig _config;
    readonly CommonProfileComponent _sessions;

    public SessionNumberConditionRuntime(SessionNumberConditionConfig config, IProfileService profileService) : base(config)
    {
        (_config, _sessions) = (config, profileService.GetProfileComponent<CommonProfileComponent>());
        _sessions.DataComponentChanged += OnProfileReplaced;
        CheckIfReady();
    }

    public override bool IsPassed => ConditionUtils.CheckComparisonIsPassed(_config.CompareType, _sessions.SessionNumber, _config.SessionIndex);

    protected override void OnDispose() => _sessions.DataComponentChanged -= OnProfileReplaced;

    void OnProfileReplaced(object? sender, EventArgs args) => CheckIfReady();
}

public sealed class SessionNumberConditionRuntimeFactory(ILazy<IProfileService> profileService) : ConditionRuntimeFactory<SessionNumberConditionConfig>
{
    protected override ConditionRuntime Make(SessionNumberConditionConfig config) => new SessionNumberConditionRuntime(config, Need(profileService));
}
