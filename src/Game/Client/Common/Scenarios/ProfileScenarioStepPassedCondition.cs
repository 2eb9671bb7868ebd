using Gameplay.Conditions;
using Services.Profile;

namespace Client.Common.Scenarios;

/// <summary>The player has seen that step of the story, or not.</summary>
public sealed class ProfileScenarioStepPassedConditionConfig(string key, bool mustBePassed, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.ProfileScenarioStepPassed), baseArgs)
{
    public ProfileScenarioStepPassedConditionConfig() : this("", false) { }

    public string Key { get; private set; } = key;
    public bool MustBePassed { get; private set; } = mustBePassed;
}

public sealed class ProfileScenarioStepPassedConditionRuntime(
    ProfileScenarioStepPassedConditionConfig config, IProfileService profile, ILogsService logsService)
    : ConditionRuntime(config, logsService)
{
    readonly ScenarioProfileComponent _story = profile.GetProfileComponent<ScenarioProfileComponent>();

    protected override void OnStart()
    {
        Watch(h => _story.ScenarioChanged += h, h => _story.ScenarioChanged -= h, (string id) =>
        {
            if (id.Equals(config.Key, StringComparison.OrdinalIgnoreCase)) CheckIfReady();
        });
        Watch<EventHandler>(h => _story.DataComponentChanged += h, h => _story.DataComponentChanged -= h, (_, _) => CheckIfReady());
        CheckIfReady();
    }

    protected override bool Evaluate() => _story.GetIsPassed(config.Key) == config.MustBePassed;
}

public sealed class ProfileScenarioStepPassedConditionRuntimeFactory(ILazy<IProfileService> profileServiceLazy, ILogsService logsService)
    : ConditionRuntimeFactory<ProfileScenarioStepPassedConditionConfig>
{
    protected override ConditionRuntime Make(ProfileScenarioStepPassedConditionConfig config) =>
        new ProfileScenarioStepPassedConditionRuntime(config, Need(profileServiceLazy), logsService);
}
