namespace Services.Ads;

public enum AdUnitTypeEnum { Interstitial = 10, Rewarded = 20, Banner = 30 }

public enum BannerLocationEnum { Bottom = 0, Top = 1 }

/// <param name="AdLocation">Name of an <see cref="AdLocationClientEnum"/> value.</param>
/// <param name="ShowPoint">What asked for the advertisement, such as a button.</param>
/// <param name="AdUnitType">That of the location's rule when not given.</param>
public record AdArgs(string AdLocation, AdCallback Callback, string ShowPoint, AdUnitTypeEnum? AdUnitType = null)
{
    /// <summary>The player is paid without having watched anything.</summary>
    public void ForceSuccess()
    {
        Callback.RewardReceived();
        Callback.Closed();
    }
}

/// <summary>Shows or hides a banner.</summary>
public sealed record BannerAdArgs(string AdLocation, AdCallback Callback, string ShowPoint, bool IsVisible, BannerLocationEnum BannerLocation)
    : AdArgs(AdLocation, Callback, ShowPoint, AdUnitTypeEnum.Banner);

/// <summary>Reports what happens to an advertisement. It ends with an error or when it is closed; the reward may come before or after that.</summary>
/// <param name="rewardReceivedCallback">The player has watched long enough to get the reward.</param>
/// <param name="skippedCallback">The player has stopped watching before that.</param>
public sealed class AdCallback(
    Action<FailArgs>? errorCallback = null, Action? watchedToEndCallback = null, Action? rewardReceivedCallback = null, Action? showStartedCallback = null,
    Action? skippedCallback = null, Action? clickedWhileShowCallback = null, Action? closedCallback = null)
{
    public event Action? AdFinished;

    public void WatchedToEnd() => watchedToEndCallback?.Invoke();
    public void RewardReceived() => rewardReceivedCallback?.Invoke();
    public void ShowStarted() => showStartedCallback?.Invoke();
    public void Skipped() => skippedCallback?.Invoke();
    public void ClickedWhileShow() => clickedWhileShowCallback?.Invoke();

    public void Closed()
    {
        closedCallback?.Invoke();
        AdFinished?.Invoke();
    }

    public void Error(AdFailArgs failArgs)
    {
        errorCallback?.Invoke(failArgs);
        AdFinished?.Invoke();
    }
}

public sealed class AdFailArgs(FailReasonEnum reasonType, string? reason = null) : FailArgs(reasonType, reason)
{
    public override string ToString() => $"AdFailArgs: {base.ToString()}";
}
