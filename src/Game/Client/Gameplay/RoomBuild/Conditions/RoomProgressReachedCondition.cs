using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.RoomBuild.Room.Profile;
using Gameplay.Conditions;

namespace Client.Gameplay.RoomBuild.Conditions;

/// <summary>The room shown has reached that build step, or is a later room.</summary>
public sealed class RoomProgressReachedConditionConfig(int roomIndex, int roomStep, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(RoomConditionTypeEnum.RoomProgressReached), baseArgs)
{
    public RoomProgressReachedConditionConfig() : this(0, 0) { }

    public int RoomStep { get; private set; } = roomStep;
    public int RoomIndex { get; private set; } = roomIndex;
}

public sealed class RoomProgressReachedConditionRuntime(RoomProgressReachedConditionConfig config, IRoomService rooms, ILogsService logsService)
    : ConditionRuntime(config, logsService)
{
    protected override string ResultName => "isReady";

    protected override void OnStart()
    {
        Watch(h => rooms.RoomStepChanged += h, h => rooms.RoomStepChanged -= h, (RoomStepChangeInfo _) => CheckIfReady());
        Watch(h => rooms.RoomIndexChangeEnded += h, h => rooms.RoomIndexChangeEnded -= h, (RoomChangeParams _) => CheckIfReady());
    }

    protected override bool Evaluate() => rooms.CurrentRoomIndex > config.RoomIndex
        || (rooms.CurrentRoomIndex == config.RoomIndex && rooms.SelectedRoomBuildStep >= config.RoomStep);
}

public sealed class RoomProgressReachedConditionRuntimeFactory(IRoomService rooms, ILogsService logsService)
    : ConditionRuntimeFactory<RoomProgressReachedConditionConfig>(config => new RoomProgressReachedConditionRuntime(config, rooms, logsService));
