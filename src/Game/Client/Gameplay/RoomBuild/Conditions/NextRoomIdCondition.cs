using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Events;
using Gameplay.Conditions;
using Services.JsonSerialization;

namespace Client.Gameplay.RoomBuild.Conditions;

/// <summary>Compares the name of the room that the player is being led to.</summary>
public sealed class NextRoomIdConditionConfig(RoomIdEnum nextRoomId, CompareTypeEnum compareType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(RoomConditionTypeEnum.NextRoomId), baseArgs)
{
    public NextRoomIdConditionConfig() : this(RoomIdEnum.none, CompareTypeEnum.NONE) { }

    [JsonMember("roomId")] string? RoomName { get; set; } = nextRoomId.ToString();

    public RoomIdEnum NextRoomId => ParseName<RoomIdEnum>(RoomName, ignoreCase: true);
    public CompareTypeEnum CompareType { get; private set; } = compareType;
}

/// <summary>When a change of room is told, the room to come is the current one already.</summary>
public sealed class NextRoomIdConditionRuntime : RoomConditionRuntime
{
    readonly NextRoomIdConditionConfig _config;
    readonly IRoomService _roomService;

    public NextRoomIdConditionRuntime(NextRoomIdConditionConfig config, IRoomService roomService, IEventBus eventBus, ILogsService logsService)
        : base(config, eventBus, logsService)
    {
        (_config, _roomService) = (config, roomService);
        Watch<RoomEvents.RoomIndexChangedEvent>();
    }

    protected override bool Evaluate() =>
        ConditionUtils.CheckComparisonIsPassed(_config.CompareType, _roomService.CurrentRoomId.ToString(), _config.NextRoomId.ToString());
}

public sealed class NextRoomIdConditionRuntimeFactory(IRoomService roomService, IEventBus eventBus, ILogsService logsService)
    : ConditionRuntimeFactory<NextRoomIdConditionConfig>
{
    protected override ConditionRuntime Make(NextRoomIdConditionConfig config) => new NextRoomIdConditionRuntime(config, roomService, eventBus, logsService);
}
