using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.RoomBuild.Room.Profile;
using Gameplay.Conditions;

namespace Client.Gameplay.RoomBuild.Conditions.Runtimes;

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
