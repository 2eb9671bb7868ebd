using Core.Patterns.Pools;
using Core.UI;
using Core.UI.Buttons;
using Core.UI.Texts;

namespace Client.Gameplay.Merge2.UIs;

/// <summary>One item of the chain that the overview shows.</summary>
public sealed class M2ContentInfoItemViewModel : IDisposable
{
    readonly M2ContentEnum _contentId;
    readonly ILocalPool<string, Merge2ContentInfoItemView> _itemViewPool;
    readonly IM2Activity _activity;
    Merge2ContentInfoItemView? _view;

    public M2ContentInfoItemViewModel(
        int index, bool isSelected, bool isLast, M2ContentEnum contentId, ILocalPool<string, Merge2ContentInfoItemView> itemViewPool, IM2Activity activity)
    {
        (_contentId, _itemViewPool, _activity) = (contentId, itemViewPool, activity);
        _view = itemViewPool.GetById(contentId.ToString())!;
        _view.SetSiblingIndex(index);
        _view.UpdateSelection(isSelected, isLast);
        _view.SetContentType(contentId);
        _view.SetDiscoverState(activity.GetContentDiscoverState(contentId));
        _view.SetDiscoverRewardTextText(activity.GetDiscoverRewardText(contentId));
        _view.SetSellRewardInfo(activity.GetCellSellReward(contentId) is [{ } reward, ..] ? reward.ToBeautyString() : "0");
        _view.ClaimRewardClicked += OnClaimRewardClicked;
    }

    public void Dispose()
    {
        if (_view is null) return;
        _view.ClaimRewardClicked -= OnClaimRewardClicked;
        _itemViewPool.ReturnToPoolById(_contentId.ToString());
        _view = null;
    }

    void OnClaimRewardClicked()
    {
        // The claim would be refused, so the button must stay.
        if (_activity.CommandsProcessor.HasActiveCommands) return;
        _activity.ClaimContentInfoItemReward(_contentId, _view!.Transform.Position);
        _view.SetDiscoverState(M2ContentDiscoverStateEnum.Idle);
    }
}

public sealed class Merge2ContentInfoItemView : SceneBehaviourEx, IPoolableObject
{
    public event Action? ClaimRewardClicked;

    public required CanvasGroup NextArrow { get; init; }
    public required CanvasGroup Content { get; init; }
    public required CanvasGroup SelectionMarker { get; init; }
    public required CanvasGroup QuestionMark { get; init; }
    public required CanvasGroup ClaimGroup { get; init; }
    public required CanvasGroup SellReward { get; init; }
    public required TextProxy SellRewardText { get; init; }
    public required TextProxy DiscoverRewardText { get; init; }
    public required BaseButtonEx ClaimButton { get; init; }

    /// <summary>Output for the template: the name of the item's picture.</summary>
    public EngineEventString ContentTypeChanged { get; } = new();

    public void SetSiblingIndex(int index) => Transform.SiblingIndex = index;
    public void SetContentType(M2ContentEnum item) => ContentTypeChanged.Invoke(item.ToString());
    public void SetSellRewardInfo(string countText) => SellRewardText.SetText(countText);
    public void SetDiscoverRewardTextText(string text) => DiscoverRewardText.SetText(text);

    public void UpdateSelection(bool isSelected, bool isLast)
    {
        NextArrow.Alpha = isLast ? 0 : 1;
        SelectionMarker.Alpha = isSelected ? 1 : 0;
    }

    /// <exception cref="ArgumentOutOfRangeException">There is no such state.</exception>
    public void SetDiscoverState(M2ContentDiscoverStateEnum discoverState)
    {
        (QuestionMark.Alpha, Content.Alpha, ClaimGroup.Alpha, SellReward.Alpha) = discoverState switch
        {
            M2ContentDiscoverStateEnum.NotDiscovered => (1, 0, 0, 0),
            M2ContentDiscoverStateEnum.ReadyToGetRewards => (0, 1, 1, 0),
            M2ContentDiscoverStateEnum.Idle => (0, 1, 0, 1),
            _ => throw new ArgumentOutOfRangeException(nameof(discoverState), discoverState, null),
        };
        ClaimButton.IsInteractive = ClaimGroup.BlocksPointer = discoverState == M2ContentDiscoverStateEnum.ReadyToGetRewards;
    }

    public void OnSpawned() { }
    public void OnReturnToPool() { }

    protected override void OnCreated() => ClaimButton.Clicked += () => ClaimRewardClicked?.Invoke();
}
