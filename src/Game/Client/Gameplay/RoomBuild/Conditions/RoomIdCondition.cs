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

public sealed class RoomIdConditionRuntime : RoomConditionRuntime
{
    readonly RoomIdConditionConfig _config;
    readonly IRoomService _roomService;

    public RoomIdConditionRuntime(RoomIdConditionConfig config, IRoomService roomService, IEventBus eventBus, ILogsService logsService)
        : base(config, eventBus, logsService)
    {
        (_config, _roomService) = (config, roomService);
        Watch<RoomEvents.RoomIndexChangedEvent>();
    }

    protected override bool Evaluate() =>
        ConditionUtils.CheckComparisonIsPassed(_config.CompareType, _roomService.CurrentRoomId.ToString(), _config.RoomId.ToString());
}

public sealed class RoomIdConditionRuntimeFactory(IRoomService roomService, IEventBus eventBus, ILogsService logsService)
    : ConditionRuntimeFactory<RoomIdConditionConfig>
{
    protected override ConditionRuntime Make(RoomIdConditionConfig config) => new RoomIdConditionRuntime(config, roomService, eventBus, logsService);
}
