using Services.Ads;

namespace Client.Gameplay.Ringroll.Jail;

/// <summary>A way out of jail that costs no money.</summary>
public interface IJailFreeExitStrategy
{
    /// <param name="callback">Succeeds when the player may go.</param>
    void Exit(Callback callback);
}

/// <param name="adsService">Null where there are no advertisements.</param>
public sealed class WatchAdJailFreeExitStrategy(IAdsService? adsService) : IJailFreeExitStrategy
{
    public void Exit(Callback callback)
    {
        if (adsService is null) callback.Error(new CommonFailArgs(FailReasonEnum.NotAvailable, "There is nothing to watch."));
        else adsService.RunAdCommand(new(nameof(AdLocationClientEnum.JailExit), new(rewardReceivedCallback: callback.Success), ""));
    }
}
