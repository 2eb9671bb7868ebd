namespace Gameplay.Conditions;

/// <summary>What every condition can be told, whatever its kind.</summary>
public sealed record BaseConditionParams
{
    public static BaseConditionParams Default { get; } = new();

    public BaseConditionParams() { }

    public BaseConditionParams(int order, bool isRiseReadyEventOnPass = true, int riseReadyOnPassThreshold = -1)
    {
        Order = order;
        IsRiseReadyEventOnPass = isRiseReadyEventOnPass;
        RiseReadyOnPassThreshold = riseReadyOnPassThreshold;
    }

    /// <summary>For readers of reports only: nothing sorts by it.</summary>
    public int Order { get; init; }

    public bool IsRiseReadyEventOnPass { get; init; } = true;

    /// <summary>This many passing checks, and one more, may raise the pass event; negative: all of them.</summary>
    public int RiseReadyOnPassThreshold { get; init; } = -1;
}
