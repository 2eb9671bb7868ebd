using Gameplay.Conditions.Kinds;
using Services.Profile;

namespace Gameplay.Conditions.Runtimes;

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
