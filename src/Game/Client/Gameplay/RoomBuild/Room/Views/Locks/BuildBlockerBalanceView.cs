using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.RoomBuild.Room.Profile;
using Core.Coroutines;
using Core.UI.Buttons;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Gameplay.Currencies;
using Gameplay.Currencies.Views;

namespace Client.Gameplay.RoomBuild.Room.Views.Locks;

/// <summary>The keys that the player has, beside what the next lock costs.</summary>
public sealed class BuildBlockerBalanceView : BalanceView
{
    const int LimitWithoutLock = 999;

    /// <summary>Vanishes when no lock is left.</summary>
    public bool IsDependOnActiveBlockerCount { get; init; }

    /// <summary>Explains the keys.</summary>
    public ButtonEx? ButtonView { get; init; }

    IRoomService? RoomService => field ??= GlobalRegs.Regs.Resolve<IRoomService>();
    ITooltipsService Tooltips => field ??= GlobalRegs.Regs.Need<ITooltipsService>();
    ILocalizationService Localization => field ??= GlobalRegs.Regs.Need<ILocalizationService>();

    protected override BalanceViewModel GetBalanceViewModel(IRegs regs) => new LimitedBalanceViewModel(
        this, regs.ResolveLazy<IGameCurrencyService>(), regs.Need<ICoroutineService>(), regs.ResolveLazy<ILocalizationService>(),
        () => GetMaxKeysValue(), balance => Math.Min(balance, GetMaxKeysValue()),
        () => !IsDependOnActiveBlockerCount || RoomService is { IsThereAnyActiveBlock: true });

    protected override void AfterInit()
    {
        if (RoomService is { } rooms)
        {
            rooms.RoomStepChanged += OnRoomStepChanged;
            rooms.RoomIndexChangeEnded += OnRoomIndexChangeEnded;
        }
        ButtonView?.Clicked += OnButtonClicked;
    }

    protected override void OnDestroyed()
    {
        if (RoomService is { } rooms)
        {
            rooms.RoomStepChanged -= OnRoomStepChanged;
            rooms.RoomIndexChangeEnded -= OnRoomIndexChangeEnded;
        }
        base.OnDestroyed();
    }

    int GetMaxKeysValue()
    {
        if (RoomService is not { } rooms) return LimitWithoutLock;
        var room = rooms.MaxAvailableRoomId;
        var price = rooms.GetRoomBuildStepPrice(room, rooms.GetClosestStepIndexByType(room, RoomStepTypeEnum.UNBLOCK));
        return price is null ? LimitWithoutLock : (int)Math.Min(price.FirstPriceValue, int.MaxValue);
    }

    void OnRoomStepChanged(RoomStepChangeInfo info) => ViewModel.Update();
    void OnRoomIndexChangeEnded(RoomChangeParams change) => ViewModel.Update();

    void OnButtonClicked() => Tooltips.Tell(Localization.Get(LocalizationConsts.ROOM_TOOLTIP_BLOCKER_BALANCE, ""), height: 0.7f, duration: 2.5f, isAlone: true);
}
