using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.RoomBuild.Room.Profile;
using Gameplay.Conditions;

namespace Client.Gameplay.RoomBuild.Conditions;

/// <summary>The room shown is at that build step, or is a later room.</summary>
public sealed class RoomProgressReachedConditionConfig(int roomIndex, int roomStep, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(RoomConditionTypeEnum.RoomProgressReached), baseArgs)
{
    public RoomProgressReachedConditionConfig() : this(0, 0) { }

    public int RoomStep { get; private set; } = roomStep;
    public int RoomIndex { get; private set; } = roomIndex;
}

public sealed class RoomProgressReachedConditionRuntime : RoomConditionRuntime
{
    readonly RoomProgressReachedConditionConfig _config;
    readonly IRoomService _roomService;

    public RoomProgressReachedConditionRuntime(
        RoomProgressReachedConditionConfig config, IRoomService roomService, IEventBus eventBus, ILogsService logsService) : base(config, eventBus, logsService)
    {
        (_config, _roomService) = (config, roomService);
        roomService.RoomStepChanged += OnStepChanged;
        roomService.RoomIndexChangeEnded += OnRoomChanged;
    }

    protected override string ResultName => "isReady";

    protected override bool Evaluate()
    {
        int index = _roomService.CurrentRoomIndex;
        return index > _config.RoomIndex || (index == _config.RoomIndex && _roomService.SelectedRoomBuildStep >= _config.RoomStep);
    }

    protected override void OnDispose()
    {
        _roomService.RoomStepChanged -= OnStepChanged;
        _roomService.RoomIndexChangeEnded -= OnRoomChanged;
    }

    void OnStepChanged(RoomStepChangeInfo change) => CheckIfReady();
    void OnRoomChanged(RoomChangeParams change) => CheckIfReady();
}

public sealed class RoomProgressReachedConditionRuntimeFactory(IEventBus eventBus, IRoomService roomService, ILogsService logsService)
    : ConditionRuntimeFactory<RoomProgressReachedConditionConfig>
{
    protected override ConditionRuntime Make(RoomProgressReachedConditionConfig config) =>
        new RoomProgressReachedConditionRuntime(config, roomService, eventBus, logsService);
}
