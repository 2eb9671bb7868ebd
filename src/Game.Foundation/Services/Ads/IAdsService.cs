namespace Services.Ads;

/// <summary>Shows advertisements that pay with a reward. Where nobody supplies any, there is no such service.</summary>
public interface IAdsService
{
    void RunAdCommand(AdArgs args);
}

/// <param name="AdLocation">Name of an <see cref="AdLocationClientEnum"/> value.</param>
/// <param name="ShowPoint">What asked for it there.</param>
public sealed record AdArgs(string AdLocation, AdCallback Callback, string ShowPoint);

/// <param name="rewardReceivedCallback">It was watched long enough to pay.</param>
public sealed class AdCallback(Action<FailArgs>? errorCallback = null, Action? rewardReceivedCallback = null)
{
    public void RewardReceived() => rewardReceivedCallback?.Invoke();
    public void Error(FailArgs failArgs) => errorCallback?.Invoke(failArgs);
}
