using Client.Gameplay.RoomBuild.Room;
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

/// <summary>When a room change is announced, the next room is already the current one.</summary>
public sealed class NextRoomIdConditionRuntime(NextRoomIdConditionConfig config, IRoomService rooms, IEventBus eventBus, ILogsService logsService)
    : CurrentRoomConditionRuntime(config, config.CompareType, config.NextRoomId, rooms, eventBus, logsService);

public sealed class NextRoomIdConditionRuntimeFactory(IRoomService rooms, IEventBus eventBus, ILogsService logsService)
    : ConditionRuntimeFactory<NextRoomIdConditionConfig>(config => new NextRoomIdConditionRuntime(config, rooms, eventBus, logsService));
