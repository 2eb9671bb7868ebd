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

public sealed class RoomIndexConditionRuntime(RoomIndexConditionConfig config, IRoomService rooms, IEventBus eventBus, ILogsService logsService)
    : ConditionRuntime(config, logsService)
{
    protected override void OnStart() => Watch<RoomEvents.RoomIndexChangedEvent>(eventBus);
    protected override bool Evaluate() => ConditionUtils.CheckComparisonIsPassed(config.CompareType, rooms.MaxAvailableRoomIndex, config.RoomIndex);
}

public sealed class RoomIndexConditionRuntimeFactory(IRoomService rooms, IEventBus eventBus, ILogsService logsService)
    : ConditionRuntimeFactory<RoomIndexConditionConfig>(config => new RoomIndexConditionRuntime(config, rooms, eventBus, logsService));
