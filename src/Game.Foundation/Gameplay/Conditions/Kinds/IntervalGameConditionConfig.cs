namespace Gameplay.Conditions.Kinds;

/// <summary>Passes again and again, a random time after each reset.</summary>
public sealed class IntervalGameConditionConfig(int intervalSecMin, int intervalSecMax, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GameConditionTypeEnum.Interval), baseArgs)
{
    public IntervalGameConditionConfig() : this(0, 0) { }

    public int IntervalSecMin { get; private set; } = intervalSecMin;
    public int IntervalSecMax { get; private set; } = intervalSecMax;
}
