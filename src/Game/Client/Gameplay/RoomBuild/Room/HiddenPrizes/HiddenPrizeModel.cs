using System.Numerics;
using Core.RandomValues;
using Services.Configuration;
using Services.DateTimes;

namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

/// <summary>The prize of one room. The start of the wait for it is saved with the room, and decides what the player sees.</summary>
public sealed class HiddenPrizeModel
{
    /// <summary>Saved instead of the start of the wait when there is nothing to wait for.</summary>
    const int ReadyNow = 1;

    readonly IRoomService _rooms;
    readonly IDateTimeService _dateTimes;
    readonly IRandomService _random;
    readonly IConfigProxy<HiddenPrizeTimingsConfig> _timings;
    int _drawnPlace;

    public HiddenPrizeModel(
        RoomIdEnum roomId, IRoomService rooms, IDateTimeService dateTimes, IRandomService random, IConfigProxy<HiddenPrizeTimingsConfig> timings)
    {
        (RoomId, _rooms, _dateTimes, _random, _timings) = (roomId, rooms, dateTimes, random, timings);
        rooms.RoomStateChanged += change =>
        {
            if (change.RoomId == roomId && change is { ToState: RoomStateEnum.Done, FromState: not RoomStateEnum.Done }) Actualize();
        };
        rooms.RoomIndexChangeStarted += _ => Actualize();
        // The places belong to another room now.
        rooms.RoomIndexChangeEnded += _ => OnUpdated();
        SetRandomSlotIndex();
    }

    public event Action<RoomIdEnum>? Updated;

    /// <summary>The player has tapped the prize.</summary>
    public event Action<RoomIdEnum>? RewardRequested;

    public RoomIdEnum RoomId { get; }
    public HiddenPrizeStateEnum ViewState { get; private set; }
    public int CooldownDurationSec => _timings.Config.CooldownDurationSec;

    /// <summary>The seconds still to wait.</summary>
    public int TimeElapsedSec => (int)Math.Max(CooldownDurationSec - Math.Abs(_dateTimes.NowTimestamp - LastRechargeTimestamp), 0);

    public HiddenPrizeCooldownStateEnum CooldownState =>
        !_rooms.IsRoomDone(RoomId) ? HiddenPrizeCooldownStateEnum.NotAvailable
        : LastRechargeTimestamp < 0 ? HiddenPrizeCooldownStateEnum.ReadyToStart
        : TimeElapsedSec < 1 ? HiddenPrizeCooldownStateEnum.Finished
        : HiddenPrizeCooldownStateEnum.Counting;

    public bool IsRewardReadyToGet => CooldownState == HiddenPrizeCooldownStateEnum.Finished;

    /// <summary>The hiding place in the room that is shown.</summary>
    public Vector3 ViewSlotCoords => _rooms.CurrentRoomSlots is { Count: > 0 } slots ? slots[_drawnPlace % slots.Count].Position : Vector3.Zero;

    public bool IsVisibleAndReady => ViewState switch
    {
        HiddenPrizeStateEnum.ShowWaiting => IsInCurrentRoom,
        HiddenPrizeStateEnum.GetRewardEntered or HiddenPrizeStateEnum.GetRewardWaiting => true,
        _ => false,
    };

    public bool IsInCurrentRoom => _rooms.CurrentRoomId == RoomId;

    long LastRechargeTimestamp
    {
        get => _rooms.GetRoomDataById(RoomId).LastRechargeTimestamp;
        set => _rooms.GetRoomDataById(RoomId).LastRechargeTimestamp = value;
    }

    public void Tick(float deltaTime)
    {
        KeepWaitedTime();
        switch (ViewState)
        {
            case HiddenPrizeStateEnum.ActualizeWaiting or HiddenPrizeStateEnum.HiddenCountingWaiting:
                Follow(CooldownState);
                break;
            case HiddenPrizeStateEnum.HiddenCountingEntered:
                SetState(HiddenPrizeStateEnum.HiddenCountingWaiting);
                break;
            case HiddenPrizeStateEnum.ShowEntered:
                SetState(HiddenPrizeStateEnum.ShowWaiting);
                break;
            case HiddenPrizeStateEnum.GetRewardEntered:
                // The state changes first, because the answer may come at once.
                SetState(HiddenPrizeStateEnum.GetRewardWaiting);
                RewardRequested?.Invoke(RoomId);
                break;
        }
    }

    public void Click()
    {
        if (ViewState == HiddenPrizeStateEnum.ShowWaiting) SetState(HiddenPrizeStateEnum.GetRewardEntered);
        Tick(0);
    }

    /// <summary>Checks again what there is to show.</summary>
    public void Actualize() => SetState(HiddenPrizeStateEnum.ActualizeWaiting);

    public void ChangeCurrentRoomSlotIndex(int delta)
    {
        int count = Math.Max(_rooms.CurrentRoomSlotsCount, 1);
        _drawnPlace = Math.Clamp(_drawnPlace % count + delta, 0, count - 1);
        OnUpdated();
    }

    public void StartCooldownRewardTimer()
    {
        SetRandomSlotIndex();
        LastRechargeTimestamp = _dateTimes.NowTimestamp;
    }

    public void RestartCooldownRewardTimer()
    {
        StartCooldownRewardTimer();
        Actualize();
    }

    public void SetCooldownRewardReadyToGet() => LastRechargeTimestamp = ReadyNow;

    /// <summary>Draws a number without a limit: how many places there are is only known when the room is shown.</summary>
    void SetRandomSlotIndex()
    {
        _drawnPlace = _random.NextIntInRange(0, int.MaxValue);
        OnUpdated();
    }

    void Follow(HiddenPrizeCooldownStateEnum cooldown)
    {
        if (cooldown == HiddenPrizeCooldownStateEnum.ReadyToStart) RestartCooldownRewardTimer();
        else if (cooldown == HiddenPrizeCooldownStateEnum.Finished) SetState(HiddenPrizeStateEnum.ShowEntered);
        else if (cooldown == HiddenPrizeCooldownStateEnum.Counting && ViewState == HiddenPrizeStateEnum.ActualizeWaiting)
            SetState(HiddenPrizeStateEnum.HiddenCountingEntered);
    }

    /// <summary>
    /// If the clock has been set back, the wait may begin in the future, and the remaining time would grow. Moves the beginning as far into the past.
    /// </summary>
    void KeepWaitedTime()
    {
        long now = _dateTimes.NowTimestamp, began = LastRechargeTimestamp;
        if (began > now) LastRechargeTimestamp = Math.Max(now - (began - now), ReadyNow);
    }

    void SetState(HiddenPrizeStateEnum state)
    {
        ViewState = state;
        OnUpdated();
    }

    void OnUpdated() => Updated?.Invoke(RoomId);
}
