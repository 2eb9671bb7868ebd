using Client.Gameplay.Ringroll.Challenges;
using Core.UI.Screens;

namespace Client.Gameplay.LuckyBox;

public interface ILuckyBoxActivity : IChallengeActivity, IInteractableSetter
{
    ILuckyBoxGameplayController? GameplayController { get; set; }
    ILuckyBoxActivityScreen? ActivityScreen { get; set; }

    /// <summary>How many boxes may be opened in this visit.</summary>
    int TriesCount { get; }

    /// <summary>Draws what the box holds. The player has it from then on; it flies when the visit ends.</summary>
    /// <param name="sequenceIndex">How many boxes were opened before this one.</param>
    void AddRewardToTake(int boxIndex, int sequenceIndex);

    /// <summary>Lets all that was won fly to its place.</summary>
    void ReceiveAllRewards(Action callback);
}
