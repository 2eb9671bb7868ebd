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

public sealed class RoomStateEqualsConditionRuntime(RoomStateEqualsConditionConfig config, IRoomService rooms, ILogsService logsService)
    : ConditionRuntime(config, logsService)
{
    protected override void OnStart()
    {
        Watch(h => rooms.RoomStateChanged += h, h => rooms.RoomStateChanged -= h, (RoomStateChangeInfo _) => CheckIfReady());
        Watch(h => rooms.RoomIndexChangeEnded += h, h => rooms.RoomIndexChangeEnded -= h, (RoomChangeParams _) => CheckIfReady());
    }

    protected override bool Evaluate() => rooms.CurrentRoomState == config.RoomState;
}

public sealed class RoomStateEqualsConditionRuntimeFactory(IRoomService rooms, ILogsService logsService)
    : ConditionRuntimeFactory<RoomStateEqualsConditionConfig>(config => new RoomStateEqualsConditionRuntime(config, rooms, logsService));
