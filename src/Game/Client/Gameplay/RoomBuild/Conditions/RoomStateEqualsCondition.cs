using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.RoomBuild.Room.Profile;
using Gameplay.Conditions;

namespace Client.Gameplay.RoomBuild.Conditions;

/// <summary>The room shown is in that state.</summary>
public sealed class RoomStateEqualsConditionConfig(RoomStateEnum roomState, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(RoomConditionTypeEnum.RoomState), baseArgs)
{
    public RoomStateEqualsConditionConfig() : this(RoomStateEnum.None) { }

    public RoomStateEnum RoomState { get; private set; } = roomState;
}

public sealed class RoomStateEqualsConditionRuntime : RoomConditionRuntime
{
    readonly RoomStateEqualsConditionConfig _config;
    readonly IRoomService _roomService;

    public RoomStateEqualsConditionRuntime(RoomStateEqualsConditionConfig config, IRoomService roomService, IEventBus eventBus, ILogsService logsService)
        : base(config, eventBus, logsService)
    {
        (_config, _roomService) = (config, roomService);
        roomService.RoomStateChanged += OnStateChanged;
        roomService.RoomIndexChangeEnded += OnRoomChanged;
    }

    protected override bool Evaluate() => _roomService.CurrentRoomState == _config.RoomState;

    protected override void OnDispose()
    {
        _roomService.RoomStateChanged -= OnStateChanged;
        _roomService.RoomIndexChangeEnded -= OnRoomChanged;
    }

    void OnStateChanged(RoomStateChangeInfo change) => CheckIfReady();
    void OnRoomChanged(RoomChangeParams change) => CheckIfReady();
}

public sealed class RoomStateEqualsConditionRuntimeFactory(IRoomService roomService, IEventBus eventBus, ILogsService logsService)
    : ConditionRuntimeFactory<RoomStateEqualsConditionConfig>
{
    protected override ConditionRuntime Make(RoomStateEqualsConditionConfig config) =>
        new RoomStateEqualsConditionRuntime(config, roomService, eventBus, logsService);
}
