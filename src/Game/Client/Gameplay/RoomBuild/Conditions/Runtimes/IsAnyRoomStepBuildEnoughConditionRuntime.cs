using Client.Gameplay.RoomBuild.Room;
using Gameplay.Conditions;

namespace Client.Gameplay.RoomBuild.Conditions.Runtimes;

public sealed class IsAnyRoomStepBuildEnoughConditionRuntime(IsAnyRoomStepBuildEnoughConditionConfig config, ILazy<IRoomService> roomService)
    : ConditionRuntime(config)
{
    public override bool IsPassed =>
        roomService.Value is { } rooms && (rooms.IsEnoughToBuildAnyStep(rooms.LatestRoomIndex) || rooms.IsNewRoomWaitingToStart);

    protected override void OnDispose() { }
}

public sealed class IsAnyRoomStepBuildEnoughConditionRuntimeFactory(ILazy<IRoomService> roomService)
    : ConditionRuntimeFactory<IsAnyRoomStepBuildEnoughConditionConfig>
{
    protected override ConditionRuntime Make(IsAnyRoomStepBuildEnoughConditionConfig config) =>
        new IsAnyRoomStepBuildEnoughConditionRuntime(config, roomService);
}
