namespace Services.Profile;

/// <summary>What the profile knows about the player's sessions.</summary>
public sealed class CommonProfileComponent() : ProfileComponent(ProfileComponentTypeEnum.Common)
{
    const int NotSet = -1;

    public int SessionNumber
    {
        get;
        set
        {
            field = value;
            IncrementRevision();
        }
    }

    /// <summary>Unix seconds; negative until the first session has begun.</summary>
    public long FirstSessionTimestamp
    {
        get;
        set
        {
            field = value;
            IncrementRevision();
        }
    } = NotSet;

    /// <summary>0 until the first session has begun.</summary>
    public long GetSecondsFromFirstSession(long nowTimestamp) => FirstSessionTimestamp < 0 ? 0 : nowTimestamp - FirstSessionTimestamp;

    protected override ProfileComponent MergeData(ProfileComponentMergeParams args)
    {
        var (a, b) = ((CommonProfileComponent)args.ComponentA, (CommonProfileComponent)args.ComponentB);
        return new CommonProfileComponent
        {
            SessionNumber = Math.Max(a.SessionNumber, b.SessionNumber),
            FirstSessionTimestamp = (a.FirstSessionTimestamp, b.FirstSessionTimestamp) switch
            {
                ( < 0, < 0) => NotSet,
                ( < 0, var only) => only,
                (var only, < 0) => only,
                var (x, y) => Math.Min(x, y),
            },
        };
    }

    protected override void ReplaceData(ProfileComponent otherComponent)
    {
        if (otherComponent is not CommonProfileComponent other) return;
        SessionNumber = other.SessionNumber;
        FirstSessionTimestamp = other.FirstSessionTimestamp;
    }

    public override string ToString() =>
        $"[{nameof(CommonProfileComponent)}: sessionNumber: {SessionNumber}, firstSessionTimestamp: {FirstSessionTimestamp}, {base.ToString()}]";
}
