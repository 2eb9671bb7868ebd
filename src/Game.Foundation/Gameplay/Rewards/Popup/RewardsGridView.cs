namespace Gameplay.Rewards.Popup;

/// <summary>The cells of a rewards popup, as many as its template has. Rewards beyond the last cell are not shown.</summary>
public sealed class RewardsGridView : Component
{
    public required IReadOnlyList<RewardItemView> RewardItemViews { get; init; }

    /// <summary>Leaves a hidden cell for each reward.</summary>
    public void Setup(RewardEntity[] rewards, float itemScaleMultiplier)
    {
        for (int i = 0; i < RewardItemViews.Count; i++)
            if (i < rewards.Length) RewardItemViews[i].Setup(new(rewards[i], itemScaleMultiplier), isHidden: true);
            else RewardItemViews[i].Disable();
    }

    public void SetOpened()
    {
        foreach (var cell in RewardItemViews) cell.SetOpened();
    }

    public void RunAllItemsAppear()
    {
        foreach (var cell in RewardItemViews) cell.RunAppearAnimation();
    }
}
