using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Events;
using Gameplay.Conditions;

namespace Client.Gameplay.RoomBuild.Conditions;

/// <summary>Compares the highest room that the player has reached, whichever one is shown.</summary>
public sealed class RoomIndexConditionConfig(int roomIndex, CompareTypeEnum compareType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(RoomConditionTypeEnum.RoomIndex), baseArgs)
{
    public RoomIndexConditionConfig() : this(0, CompareTypeEnum.NONE) { }

    public int RoomIndex { get; private set; } = roomIndex;
    public CompareTypeEnum CompareType { get; private set; } = compareType;
}

public sealed class RoomIndexConditionRuntime : RoomConditionRuntime
{
    readonly RoomIndexConditionConfig _config;
    readonly IRoomService _roomService;

    public RoomIndexConditionRuntime(RoomIndexConditionConfig config, IRoomService roomService, IEventBus eventBus, ILogsService logsService)
        : base(config, eventBus, logsService)
    {
        (_config, _roomService) = (config, roomService);
        Watch<RoomEvents.RoomIndexChangedEvent>();
    }

    protected override bool Evaluate() =>
        ConditionUtils.CheckComparisonIsPassed(_config.CompareType, _roomService.MaxAvailableRoomIndex, _config.RoomIndex);
}

public sealed class RoomIndexConditionRuntimeFactory(IRoomService roomService, IEventBus eventBus, ILogsService logsService)
    : ConditionRuntimeFactory<RoomIndexConditionConfig>
{
    protected override ConditionRuntime Make(RoomIndexConditionConfig config) => new RoomIndexConditionRuntime(config, roomService, eventBus, logsService);
}
