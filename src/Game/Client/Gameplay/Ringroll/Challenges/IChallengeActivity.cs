namespace Client.Gameplay.Ringroll.Challenges;

/// <summary>A short mode that a challenge slot leads to.</summary>
public interface IChallengeActivity : IActivity, IActivityRoot
{
    /// <summary>Set anew each time the mode is entered.</summary>
    IChallengeRewardMultiplier? RewardMultiplier { get; set; }

    /// <summary>The mode asks to be left.</summary>
    event Action? ExitCalled;

    /// <summary>Lets the mode play by itself after a while.</summary>
    void TryStartAutoskip();

    void CancelAutoskip();
    void RequestExit();
}
