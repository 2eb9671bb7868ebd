using Core.Patterns.Pools;
using Core.UI.Fly;
using Core.Utilities;
using Gameplay.Rewards.Applying;

namespace Gameplay.Rewards.Popup;

/// <summary>The goods in a window that sells them, in one cell each. When a reward flies away, its empty cell keeps its place.</summary>
/// <param name="cells">Those of the template. When there are more rewards, the first one is copied.</param>
public sealed class GoodsCells(IReadOnlyList<RewardItemView> cells)
{
    const float AppearInterval = 0.15f, FlyDuration = 1;

    readonly LocalPool<string, RewardItemView> _cells = new(cells, () => cells[0].SceneObject.Clone().Get<RewardItemView>()!);
    Sequence? _appearing;

    /// <summary>For rewards that fly from their cells.</summary>
    public ApplyRewardFlyParams Flight => new(
        new DefaultFlyOriginProvider(flight => Find(flight.RewardId)?.Transform.Position ?? ScreenUtils.CenterCoords), FlyDuration,
        new(flight => Find(flight.Id)?.RunHideAnimation()));

    /// <summary>Call it when the window is already shown.</summary>
    /// <param name="precisionGroup">Decimals of a shortened count.</param>
    /// <param name="isHidden">Whether the cells stay hidden until <see cref="Appear"/>.</param>
    public void Show(IEnumerable<RewardEntity> rewards, int precisionGroup, bool isHidden)
    {
        Clear();
        foreach (var reward in rewards)
        {
            var cell = _cells.GetById(reward.RewardId)!;
            cell.ThisTransform!.SetAsLastSibling();
            cell.Setup(new(reward, PrecisionGroup: precisionGroup), isHidden);
            if (!isHidden) cell.SetOpened();
        }
    }

    /// <summary>Shows the cells one after the other.</summary>
    public void Appear()
    {
        _appearing = new();
        foreach (var cell in _cells.ActiveInstances.Values) _appearing.AppendInterval(AppearInterval).AppendCallback(cell.RunAppearAnimation);
    }

    public void Clear()
    {
        _appearing?.Kill();
        _cells.ReturnAllToPool();
    }

    RewardItemView? Find(string rewardId) => _cells.ActiveInstances.GetValueOrDefault(rewardId);
}
