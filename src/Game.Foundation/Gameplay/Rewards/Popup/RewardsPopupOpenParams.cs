using Core.UI.Popups;
using Gameplay.Rewards.Receiving;

namespace Gameplay.Rewards.Popup;

/// <summary>Opens the popup that shows what the player was given.</summary>
public sealed class RewardsPopupOpenParams : PopupOpenParams
{
    /// <param name="exitCallback">Run once, after the popup was closed or could not open.</param>
    /// <param name="skipDelay">Seconds after which the popup closes by itself; never at 0.</param>
    public RewardsPopupOpenParams(
        UnpackedRewards rewards, PopupCallbacks? callbacks, Action<UnpackedRewards>? exitCallback,
        float itemScaleMultiplier = 1, float skipDelay = 0, string? title = null)
        : base(callbacks: callbacks)
    {
        (Rewards, ItemScaleMultiplier, SkipDelay, Title) = (rewards, itemScaleMultiplier, skipDelay, title);
        if (exitCallback != null) AddAfterHide(() => exitCallback(rewards));
    }

    public UnpackedRewards Rewards { get; }
    public float ItemScaleMultiplier { get; }
    public float SkipDelay { get; }
    public string? Title { get; }

    public override string ToString() => $"{Rewards}";
}
