namespace Gameplay.Conditions.Kinds;

/// <summary>Lets some of the counted requests through: after the skipped ones, "row" passing positions in every cycle of "row" + "interval".</summary>
public sealed class RequestsCounterGameConditionConfig(string requestsKey, int interval, int row, int startSkip, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GameConditionTypeEnum.CallsCounter), baseArgs)
{
    public RequestsCounterGameConditionConfig() : this("", 0, 0, 0) { }

    public string RequestsKey { get; private set; } = requestsKey;
    public int Interval { get; private set; } = interval;
    public int Row { get; private set; } = row;
    public int StartSkip { get; private set; } = startSkip;
}
