namespace Gameplay.Conditions.Kinds;

/// <summary>The player is new: few hours, few sessions, and the welcome period not ended by the game.</summary>
public sealed class IsWelcomeModeConditionConfig(
    int firstSessionTimeThresholdHour, int welcomeSessionIndexThreshold, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.IsWelcomeModeActive), baseArgs)
{
    public IsWelcomeModeConditionConfig() : this(0, 0) { }

    public int FirstSessionTimeThresholdHour { get; private set; } = firstSessionTimeThresholdHour;

    /// <summary>The first session that is no longer a welcome one.</summary>
    public int WelcomeSessionIndexThreshold { get; private set; } = welcomeSessionIndexThreshold;
}
