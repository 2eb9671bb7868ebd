using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Events;
using Gameplay.Conditions;
using Services.JsonSerialization;

namespace Client.Gameplay.RoomBuild.Conditions;

/// <summary>Compares the name of the room that is shown.</summary>
public sealed class RoomIdConditionConfig(RoomIdEnum roomId, CompareTypeEnum compareType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(RoomConditionTypeEnum.RoomId), baseArgs)
{
    public RoomIdConditionConfig() : this(RoomIdEnum.none, CompareTypeEnum.NONE) { }

    [JsonMember("roomId")] string? RoomName { get; set; } = roomId.ToString();

    public RoomIdEnum RoomId => ParseName<RoomIdEnum>(RoomName, ignoreCase: true);
    public CompareTypeEnum CompareType { get; private set; } = compareType;
}

public sealed class RoomIdConditionRuntime(RoomIdConditionConfig config, IRoomService rooms, IEventBus eventBus, ILogsService logsService)
    : CurrentRoomConditionRuntime(config, config.CompareType, config.RoomId, rooms, eventBus, logsService);

public abstract class CurrentRoomConditionRuntime(
    GameConditionConfig config, CompareTypeEnum compareType, RoomIdEnum roomId, IRoomService rooms, IEventBus eventBus, ILogsService logsService)
    : ConditionRuntime(config, logsService)
{
    protected override void OnStart() => Watch<RoomEvents.RoomIndexChangedEvent>(eventBus);

    protected override bool Evaluate() => ConditionUtils.CheckComparisonIsPassed(compareType, rooms.CurrentRoomId.ToString(), roomId.ToString());
}

public sealed class RoomIdConditionRuntimeFactory(IRoomService rooms, IEventBus eventBus, ILogsService logsService)
    : ConditionRuntimeFactory<RoomIdConditionConfig>(config => new RoomIdConditionRuntime(config, rooms, eventBus, logsService));
