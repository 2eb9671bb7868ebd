namespace Client.Gameplay.Ringroll.Challenges;

/// <summary>A short mode that a challenge slot leads to.</summary>
public interface IChallengeActivity : IActivity, IActivityRoot
{
    /// <summary>Set anew each time the mode is entered.</summary>
    IChallengeRewardMultiplier? RewardMultiplier { get; set; }

    /// <summary>The player can't see the game: the window is hidden, or a tutorial covers it.</summary>
    bool IsCovered { get; }

    /// <summary>The mode asks to be left.</summary>
    event Action? ExitCalled;

    /// <summary>Starts the countdown after which the visit ends by itself.</summary>
    void TryStartAutoskip();

    void CancelAutoskip();
    void RequestExit();

    /// <summary>Marks the visit as paid or over. Until then the visit is owed to the player, and starts again if the game was closed.</summary>
    void SettleVisit();
}

public interface IChallengeRewardMultiplier
{
    int MultiplierValue { get; }
    string MultiplierValueText { get; }
    void SetBaseMultiplier(int baseMultiplier);
}

public sealed class ChallengeRewardMultiplier : IChallengeRewardMultiplier
{
    public int MultiplierValue { get; private set; }
    public string MultiplierValueText => $"x{MultiplierValue}";

    public void SetBaseMultiplier(int baseMultiplier) => MultiplierValue = baseMultiplier;
}
