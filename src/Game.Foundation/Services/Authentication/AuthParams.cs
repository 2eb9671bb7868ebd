namespace Services.Authentication;

/// <summary>How long each attempt to sign in may take, and after how many the player becomes an anonymous one.</summary>
public sealed class AuthParams(int[] timeoutsInSeconds, int maxTimeoutsCountBeforeAnonymousTry)
{
    public int MaxTimeoutsCountBeforeAnonymousTry { get; } = maxTimeoutsCountBeforeAnonymousTry;

    /// <summary>The last one for all further attempts.</summary>
    public float GetTimeoutInSeconds(int timeoutsEndCount) =>
        timeoutsEndCount >= 0 && timeoutsEndCount < timeoutsInSeconds.Length ? timeoutsInSeconds[timeoutsEndCount] : timeoutsInSeconds[^1];
}
