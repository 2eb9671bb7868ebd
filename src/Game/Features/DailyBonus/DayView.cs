using System.Numerics;
using Core.Patterns.Pools;
using Core.UI;
using Core.UI.Buttons;
using Core.UI.Texts;
using Core.Utilities;
using Gameplay.Rewards;

namespace Features.DailyBonus;

public interface IDayView : IPoolableObject
{
    event Action? Clicked;

    void SetRewards(RewardEntity[] rewards);
    void SetDay(string dayInfo);
    void SetState(DayViewStateEnum state);
    void SetInteractive(bool isInteractive);
    void SetViewOrder(int index);
}

/// <summary>A day of the calendar.</summary>
public sealed class DayView : SceneBehaviourEx, IDayView
{
    public event Action? Clicked;

    public required BaseButtonEx Button { get; init; }
    public required TextProxy DayText { get; init; }
    public required TextProxy RewardCount { get; init; }
    public required SceneObject ClaimedMark { get; init; }
    public required SceneObject RewardContainer { get; init; }
    public required SceneObject ReadyFrame { get; init; }
    public required CanvasGroup Group { get; init; }
    public required CanvasGroup DayContainerGroup { get; init; }

    /// <summary>For the template, with the name of the reward's picture.</summary>
    public EngineEventString RewardIdChanged { get; } = new();

    public void SetRewards(RewardEntity[] rewards)
    {
        if (rewards.FirstOrDefault() is not { } reward) return;
        RewardIdChanged.Invoke(reward.SpriteAssetName ?? "");
        RewardCount.SetText(reward.Count.ToSignedString());
    }

    public void SetDay(string dayInfo) => DayText.SetText(dayInfo);

    public void SetState(DayViewStateEnum state)
    {
        if (!Enum.IsDefined(state)) return;
        bool isClaimed = state == DayViewStateEnum.Claimed;
        ReadyFrame.SetActive(state != DayViewStateEnum.Closed);
        ClaimedMark.SetActive(isClaimed);
        RewardContainer.SetActive(!isClaimed);
        SetInteractive(state == DayViewStateEnum.Opened);
        (Group.Alpha, DayContainerGroup.Alpha) = (1, isClaimed ? 0 : 1);
    }

    public void SetInteractive(bool isInteractive) => Button.IsInteractive = isInteractive;
    public void SetViewOrder(int index) => Transform.SiblingIndex = index;

    public void OnSpawned()
    {
        SceneObject.SetActive(true);
        Button.Clicked += OnClicked;
    }

    public void OnReturnToPool()
    {
        Button.Clicked -= OnClicked;
        SceneObject.SetActive(false);
    }

    void OnClicked() => Clicked?.Invoke();
}

public sealed class DayViewModel
{
    readonly int _viewIndex, _day;
    readonly IDailyBonusService _dailyBonusService;
    readonly IDayView _view;

    public DayViewModel(int viewIndex, int day, ILocalPool<int, IDayView> views, IDailyBonusService dailyBonusService)
    {
        (_viewIndex, _day, _dailyBonusService, _view) = (viewIndex, day, dailyBonusService, views.GetById(viewIndex)!);
        _view.Clicked += () => RewardClaimRequested?.Invoke(day);
    }

    public event Action<int>? RewardClaimRequested;

    public Vector3 ContainerCoords => _view.ThisTransform?.Position ?? Vector3.Zero;

    public void Refresh()
    {
        _view.SetRewards(_dailyBonusService.GetRewards(_day));
        _view.SetDay(_dailyBonusService.GetDayTitle(_day));
        _view.SetViewOrder(_viewIndex);
        _view.SetState(_dailyBonusService.GetState(_day));
    }

    public void ShowClaimed() => _view.SetState(DayViewStateEnum.Claimed);
}
