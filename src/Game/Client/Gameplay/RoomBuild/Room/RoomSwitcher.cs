using Client.Gameplay.RoomBuild.Room.Data;
using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.RoomBuild.Room.Profile;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.JsonSerialization;
using Services.Profile;

namespace Client.Gameplay.RoomBuild.Room.Switching;

/// <summary>
/// Shows another room, by four commands that run one after the other. For a while from the start of a switch no step is built and no other switch begins;
/// a slow room may still be loading after that.
/// </summary>
public sealed class RoomSwitcher
{
    readonly RoomRecords _rooms;
    readonly IConfigProxy<RoomsCommonConfig> _config;
    readonly IServerService _serverService;
    readonly IEventBus _eventBus;
    readonly ILogsService _logsService;

    /// <summary>The first one is running. The others wait here: the command queue would mix up their steps and show two rooms at once.</summary>
    readonly Queue<(RoomChangeParams Change, Action Callback)> _changes = new();

    RoomLoopStateEnum _loopState;
    float _timerTimeSec;

    public RoomSwitcher(
        RoomRecords rooms, IConfigProxy<RoomsCommonConfig> config, IServerService serverService, IEventBus eventBus, IEngineLifecycle lifecycle,
        ILogsService logsService)
    {
        (_rooms, _config, _serverService, _eventBus, _logsService) = (rooms, config, serverService, eventBus, logsService);
        lifecycle.FrameTick += DoFrameTick;
    }

    // Not plain events: a listener that fails must not keep the player between two rooms.
    public EngineEvent<RoomChangeParams> Started { get; } = new();
    public EngineEvent PrevRoomDisposed { get; } = new();
    public EngineEvent<RoomIdEnum> NextRoomViewCreated { get; } = new();
    public EngineEvent<RoomChangeParams> Ended { get; } = new();

    public bool IsIdle => _loopState == RoomLoopStateEnum.IdleLoop;

    /// <summary>Begins when the switch before it has ended.</summary>
    /// <param name="callback">Runs after the switch has ended and all listeners have been told.</param>
    public void ChangeRoom(RoomChangeParams change, Action callback)
    {
        SetLoopState(RoomLoopStateEnum.RoomSwitchWaiting);
        _changes.Enqueue((change, callback));
        if (_changes.Count == 1) BeginNext();
    }

    void BeginNext()
    {
        if (!_changes.TryPeek(out var next)) return;
        var (change, callback) = next;
        Request(GameCommandEnum.StartCheckOfRoomSwitching, CommandOrderEnum.MinusForty, () => Started.Invoke(change));
        Request(GameCommandEnum.ExitRoomOfRoomSwitching, CommandOrderEnum.MinusTen, () =>
        {
            PrevRoomDisposed.Invoke();
            var current = _rooms.Current;
            _eventBus.Fire(new RoomEvents.RoomExitedEvent(change.ExitRoomId.ToString(), current.RoomState.ToString(), $"{current.BuildStep}"));
        });
        Request(GameCommandEnum.EnterRoomOfRoomSwitching, CommandOrderEnum.MinusNine, () => NextRoomViewCreated.Invoke(change.NextRoomId));
        Request(GameCommandEnum.PostEnterCheckOfRoomSwitching, CommandOrderEnum.MinusEight, () =>
        {
            _changes.Dequeue();
            BeginNext();
            Ended.Invoke(change);
            _eventBus.Fire(new CommonGameEvents.GameTriggerEvent(GameEventTriggerTypeEnum.RoomIndexChangeEnded));
            _eventBus.Fire(new ProfileGameEvents.GlobalProgressLevelChangedEvent());
            callback();
        });

        // Duplicates are allowed: a slow switch may still have a step of the same name queued, and without the new one there would be no room.
        void Request(GameCommandEnum step, CommandOrderEnum order, Action onEnd) => _serverService.TryRequest(new DefaultServerCommandRequest(
            step.ToString(), new(CommandOrderGroupEnum.GameFlow, order), new(_ => onEnd()),
            new Dictionary<string, object?> { [nameof(CommandParamEnum.RoomSwitchParamsObject)] = change }));
    }

    void SetLoopState(RoomLoopStateEnum state)
    {
        _logsService.Verbose($"[SetLoopState {state}]");
        _loopState = state;
    }

    void DoFrameTick(float deltaTime)
    {
        if (_loopState != RoomLoopStateEnum.RoomSwitchWaiting) return;
        if (_timerTimeSec < _config.Config.RoomSwitchWaitingTime) _timerTimeSec += deltaTime;
        else (_timerTimeSec, _loopState) = (0, RoomLoopStateEnum.IdleLoop);
    }
}

[JsonByName]
public enum RoomLoopStateEnum
{
    /// <summary>Before the first room is shown.</summary>
    None = 0,

    RoomSwitchWaiting = 1,

    /// <summary>Only now are a step and a change of room accepted.</summary>
    IdleLoop = 2,
}
