using System.Numerics;
using Core.Patterns.Pools;
using Core.UI.Buttons;
using Core.UI.Popups;

namespace Features.DailyBonus;

public sealed record DailyBonusPopupId : IPopupId
{
    public string PopupId => "DailyBonus";
}

public sealed class DailyBonusPopupArgs(string? showPoint = null, string? uid = null, PopupCallbacks? callbacks = null)
    : PopupOpenParams(showPoint, uid, callbacks);

public interface IDailyBonusPopupView : IPopupView
{
    ILocalPool<int, IDayView> DayViews { get; }
    event Action? TakeButtonClicked;
    void SetTakeButtonActive(bool isActive);
}

public sealed class DailyBonusPopupView : PopupView, IDailyBonusPopupView
{
    public event Action? TakeButtonClicked;

    public BaseButtonEx? CloseButton { get; init; }
    public required BaseButtonEx TakeButton { get; init; }
    public required CanvasGroup TakeButtonContainer { get; init; }

    /// <summary>The tiles of the layout. When the calendar has more days, the first is cloned.</summary>
    public required IReadOnlyList<DayView> Tiles { get; init; }

    public ILocalPool<int, IDayView> DayViews => field ??= new LocalPool<int, IDayView>(Tiles, () => Tiles[0].SceneObject.Clone().Get<DayView>()!);

    /// <summary>A tap beside the window doesn't close it: it only opens when the game starts, and a missed day resets the whole calendar.</summary>
    protected override IEnumerable<BaseButtonEx?> CloseButtons => [CloseButton];

    public void SetTakeButtonActive(bool isActive)
    {
        TakeButtonContainer.Alpha = isActive ? 1 : 0;
        (TakeButtonContainer.BlocksPointer, TakeButtonContainer.IsInteractable) = (isActive, isActive);
    }

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs) =>
        new DailyBonusPopupViewModel(container, this, regs.Need<IDailyBonusService>(), regs.Need<ILogsService>(), regs.Need<IEventBus>());

    protected override void AfterInit(PopupContainerViewModel container) => TakeButton.Clicked += () => TakeButtonClicked?.Invoke();
}

public sealed class DailyBonusPopupViewModel(
    PopupContainerViewModel container, IDailyBonusPopupView view, IDailyBonusService dailyBonus, ILogsService logsService, IEventBus eventBus)
    : PopupViewModel(container, view, logsService, eventBus)
{
    readonly List<DayViewModel> _days = [];
    bool _isClaiming;

    protected override void InitImpl()
    {
        view.TakeButtonClicked += () => Claim(dailyBonus.GetReturnDayToClaimReward());
        foreach (int day in dailyBonus.AllDays)
        {
            var model = new DayViewModel(_days.Count, day, view.DayViews, dailyBonus);
            model.RewardClaimRequested += Claim;
            _days.Add(model);
        }
        Watch(h => dailyBonus.Updated += h, h => dailyBonus.Updated -= h, RefreshDays);
    }

    protected override void BeforeShowImpl(PopupOpenParams? openParams)
    {
        _isClaiming = false;
        Refresh();
    }

    void Claim(int day)
    {
        if (_isClaiming)
        {
            LogsService.Info("Already claiming");
            return;
        }
        _isClaiming = true;
        var tile = _days.ElementAtOrDefault(dailyBonus.GetDayIndex(day));
        dailyBonus.ClaimReward(day, () => tile?.ContainerCoords ?? Vector3.Zero, new(() =>
        {
            _isClaiming = false;
            Hide();
        }, _ =>
        {
            // The day may have ended while the player looked at it.
            _isClaiming = false;
            RefreshDays();
        }));
        if (_isClaiming) tile?.ShowClaimed();
        view.SetTakeButtonActive(dailyBonus.HasRewardToday);
    }

    void Refresh()
    {
        RefreshDays();
        view.SetTakeButtonActive(dailyBonus.HasRewardToday);
    }

    /// <summary>Not while a present is on its way: after the last day the calendar begins anew at once, and all ticks would vanish.</summary>
    void RefreshDays()
    {
        if (!_isClaiming) _days.ForEach(static day => day.Refresh());
    }
}
