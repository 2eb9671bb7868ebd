using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Events;
using Client.Gameplay.Merge2.Orders;
using Client.Gameplay.Merge2.Profiles;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.Tower;
using Gameplay.Currencies;
using Services.Profile;

namespace Features.GameTasks;

/// <summary>Counts what a task asks for, wherever in the game it happens.</summary>
public abstract class GameTaskWatcher : IDisposable
{
    /// <summary>Raised with the amount that has been added.</summary>
    public event Action<int>? WatchValueChanged;

    /// <summary>Whether this can still happen that many times in the game.</summary>
    public virtual bool CanCount(int times) => true;

    public void Dispose()
    {
        Unsubscribe();
        GC.SuppressFinalize(this);
    }

    protected abstract void Unsubscribe();

    protected void ChangeProgressPoints(int delta) => WatchValueChanged?.Invoke(delta);
}

/// <summary>Counts one for each matching event.</summary>
public abstract class EventTaskWatcher<T> : GameTaskWatcher where T : GameEvent
{
    readonly IEventBus _eventBus;
    readonly SubscriptionToken _subscription;

    protected EventTaskWatcher(IEventBus eventBus, Func<T, bool>? counts = null)
    {
        _eventBus = eventBus;
        _subscription = eventBus.Subscribe<T>(happened =>
        {
            if (counts?.Invoke(happened) ?? true) ChangeProgressPoints(1);
        });
    }

    protected override void Unsubscribe() => _eventBus.Unsubscribe(_subscription);
}

public sealed class ArriveAtSlotTaskWatcher(SlotTypeEnum slotType, IEventBus eventBus)
    : EventTaskWatcher<DiceRollGameEvents.DiceRollEndEvent>(eventBus, roll => roll.DiceRollInfo.DestinationSlotType == slotType);

public sealed class M2MergeItemTaskWatcher(IEventBus eventBus) : EventTaskWatcher<M2GameEvents.M2MergeContentEvent>(eventBus);

public sealed class M2SellItemTaskWatcher(IEventBus eventBus) : EventTaskWatcher<M2GameEvents.M2SellContentEvent>(eventBus);

public sealed class M2CompleteOrderTaskWatcher(IEventBus eventBus, IProfileService profile)
    : EventTaskWatcher<M2OrderEvents.M2OrderCompletedEvent>(eventBus)
{
    /// <summary>Most customers want an item of at most this level.</summary>
    const int SimpleLevel = 4;

    /// <summary>
    /// True if a customer wants simple items only: better items can take weeks, and each level of the merge board has only so many customers.
    /// Also true before the player's first visit, when no customer has come yet.
    /// </summary>
    public override bool CanCount(int times)
    {
        var orders = profile.GetProfileComponent<Merge2ProfileComponent>().Orders;
        return orders.CurrentOrderIndex == 1
            || orders.ActiveOrders.Values.Any(static order => order.Todo?.Todos.All(static item => M2Utils.GetContentLevel(item) <= SimpleLevel) == true);
    }
}

public sealed class TowerReachHeightTaskWatcher(int height, IEventBus eventBus)
    : EventTaskWatcher<TowerGameEvents.TowerLevelChangedEvent>(eventBus, tower => tower.LevelIndex >= height);

public sealed class BuildRoomStepTaskWatcher : GameTaskWatcher
{
    readonly IRoomService _roomService;

    public BuildRoomStepTaskWatcher(IRoomService roomService)
    {
        _roomService = roomService;
        roomService.RoomStepChanged += OnRoomStepChanged;
    }

    public override bool CanCount(int times) => _roomService.BuildStepsLeft >= times;

    protected override void Unsubscribe() => _roomService.RoomStepChanged -= OnRoomStepChanged;

    void OnRoomStepChanged(RoomStepChangeInfo change)
    {
        if (change.DeltaStep >= 1) ChangeProgressPoints(change.DeltaStep);
    }
}

/// <summary>Counts everything that comes in, even if it is spent again.</summary>
public sealed class CollectCurrencyTaskWatcher : GameTaskWatcher
{
    readonly string _currency;
    readonly IGameCurrencyService _currencyService;
    BalanceModel? _balance;

    public CollectCurrencyTaskWatcher(string currency, IGameCurrencyService currencyService)
    {
        (_currency, _currencyService) = (currency, currencyService);
        currencyService.StateChanged += OnStateChanged;
        OnStateChanged(currencyService.ServiceState);
    }

    protected override void Unsubscribe()
    {
        _currencyService.StateChanged -= OnStateChanged;
        _balance?.Changed -= OnBalanceChanged;
    }

    void OnStateChanged(ServiceStateEnum state)
    {
        if (state != ServiceStateEnum.READY) return;
        _balance?.Changed -= OnBalanceChanged;
        _balance = _currencyService.GetBalanceModel(_currency);
        _balance?.Changed += OnBalanceChanged;
    }

    void OnBalanceChanged(BalanceChangeInfo change)
    {
        if (change.ChangeType == BalanceChangeTypeEnum.Deposit && change.BalanceType == _currency) ChangeProgressPoints(change.Delta);
    }
}
