using System.Numerics;
using Core.Patterns.Mediators;
using Core.Patterns.Pools;
using Core.Utilities;
using Gameplay.Rewards;
using Gameplay.Rewards.Popup;

namespace Client.Gameplay.LuckyBox;

/// <summary>A cell for each box that may be opened. At the end all of them come to the middle of the screen.</summary>
public sealed class LuckyBoxRewardsPanelView : VisibleBaseMediatorComponent
{
    const float FocusDuration = 0.5f, FocusScale = 1.2f, FocusPause = 0.82f;

    LocalPool<int, RewardItemView>? _rewardItemsPool;
    Vector3? _place;
    bool _isInMiddle;

    /// <summary>The cells that the template has placed. The first one is copied when more boxes may be opened.</summary>
    public required IReadOnlyList<RewardItemView> RewardItemViews { get; init; }

    public required Transform Container { get; init; }
    public required TextMediatorComponent MultiplierTextView { get; init; }

    LocalPool<int, RewardItemView> RewardItemsPool =>
        _rewardItemsPool ??= new(RewardItemViews, () => RewardItemViews[0].SceneObject.Clone().Get<RewardItemView>()!);

    /// <summary>Shows the cells in their usual place, still empty.</summary>
    public void Prepare(int openTriesCount, string multiplier)
    {
        PutAway();
        MultiplierTextView.SetText(multiplier);
        Container.SceneObject.SetActive(true);
        // The more there are, the smaller they have to be.
        RewardItemViews[0].Transform.Parent!.LocalScale = new(MathF.Min(1, (float)RewardItemViews.Count / openTriesCount));
        for (int i = 0; i < openTriesCount; i++)
        {
            var cell = RewardItemsPool.GetById(i)!;
            // The pool hands them out in any order.
            cell.Transform.SetAsLastSibling();
            cell.SetPreviewState();
        }
    }

    public void AddReward(int index, LuckyBoxRewardDescription reward, Vector3? from)
    {
        var cell = RewardItemsPool.GetById(index)!;
        cell.Setup(new(reward.Reward), isHidden: true);
        cell.SetOpened();
        if (cell is not LuckyBoxRewardItemView starred) return;
        starred.SetStars(GetStarsCount(reward.Rarity));
        if (from is { } place) starred.CameFrom.Invoke(place);
    }

    public Vector3 GetRewardPosition(int index) =>
        RewardItemsPool.ActiveInstances.TryGetValue(index, out var cell) ? cell.Transform.Position : Container.Position;

    /// <summary>The card shrinks away. Its cell stays, empty.</summary>
    public void HideReward(int index)
    {
        if (RewardItemsPool.ActiveInstances.TryGetValue(index, out var cell)) cell.RunHideAnimation();
    }

    /// <summary>Moves the cells to the middle of the screen. Ends when the player has had time to look at them.</summary>
    public Sequence Focus()
    {
        _place ??= Container.LocalPosition;
        return new Sequence(Container).Append(Container.MoveTo(ScreenUtils.CenterCoords, FocusDuration).SetEase(Ease.InCubic))
            .Insert(0, Container.ScaleTo(FocusScale, FocusDuration).SetEase(Ease.InCubic))
            .AppendCallback(() => _isInMiddle = true).AppendInterval(FocusPause);
    }

    /// <summary>Hides the cells, and moves them back to their usual place.</summary>
    public void PutAway()
    {
        RewardItemsPool.ReturnAllToPool();
        Container.SceneObject.SetActive(false);
        _isInMiddle = false;
        Container.LocalScale = Vector3.One;
        if (_place is { } place) Container.LocalPosition = place;
    }

    /// <summary>The window may get another size while the prizes are shown.</summary>
    protected override void OnLateUpdate(float delta)
    {
        if (_isInMiddle) Container.Position = ScreenUtils.CenterCoords;
    }

    static int GetStarsCount(RewardRarityGroupEnum rarity) => rarity switch
    {
        RewardRarityGroupEnum.Basic => 1,
        RewardRarityGroupEnum.Advanced => 2,
        RewardRarityGroupEnum.Rare => 3,
        RewardRarityGroupEnum.Epic => 4,
        RewardRarityGroupEnum.Legendary => 5,
        _ => 0,
    };
}

/// <summary>A reward and how rare it is.</summary>
public sealed class LuckyBoxRewardItemView : RewardItemView
{
    /// <summary>In the order in which they appear.</summary>
    public required IReadOnlyList<SceneObject> StarViews { get; init; }

    public float AppearLengthSec { get; init; } = 0.2f;

    /// <summary>Output for the template: the place on the screen where the box has burst.</summary>
    public EngineEvent<Vector3> CameFrom { get; } = new();

    /// <summary>Plays the whole animation, because the reward is a surprise.</summary>
    public override void SetOpened() => Animator?.Play("Done");

    public void SetStars(int stars)
    {
        var sequence = new Sequence(Transform);
        for (int i = 0; i < StarViews.Count; i++)
        {
            StarViews[i].SetActive(i < stars);
            if (i >= stars) continue;
            StarViews[i].Transform.LocalScale = new(0.01f);
            sequence.Append(StarViews[i].Transform.ScaleTo(1, AppearLengthSec).SetEase(Ease.OutBack));
        }
    }
}
