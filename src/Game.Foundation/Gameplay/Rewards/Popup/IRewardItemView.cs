using Core.Patterns.Pools;

namespace Gameplay.Rewards.Popup;

/// <summary>A cell that shows a reward: its icon and its count.</summary>
public interface IRewardItemView : IPoolableObject
{
    void Setup(RewardItemViewModel viewModel, bool isHidden);

    /// <summary>The reward has been taken.</summary>
    void SetOpened();

    void SetPreviewState();
    void SetScale(float scale);
    void SetIconId(string iconId);
    void SetCount(string text);
}
