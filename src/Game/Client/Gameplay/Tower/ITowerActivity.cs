using System.Numerics;
using Client.Gameplay.Ringroll.Challenges;
using Core.UI.Screens;

namespace Client.Gameplay.Tower;

public interface ITowerActivity : IChallengeActivity, IInteractableSetter
{
    ITowerActivityScreen? ActivityScreen { get; set; }
    ITowerGameplayController? GameplayController { get; set; }
    Vector3 CameraFocusPosition { get; }
    TowerPrecisionRegistry PrecisionRegistry { get; }

    /// <summary>What a perfect layer is worth.</summary>
    int RewardCountStep { get; }

    /// <summary>What the run is worth so far.</summary>
    int RewardCount { get; }

    string RewardInfoString { get; }

    /// <summary>The player has the reward at once; the callback runs when it has been shown.</summary>
    void ReceiveRewards(TowerProgressInfo result, Action callback);

    void Click();
}
