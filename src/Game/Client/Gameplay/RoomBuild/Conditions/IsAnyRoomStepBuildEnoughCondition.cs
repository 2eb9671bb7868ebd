using Client.Gameplay.RoomBuild.Room;
using Gameplay.Conditions;

namespace Client.Gameplay.RoomBuild.Conditions;

/// <summary>The player can afford a step of the latest room, or a new room waits. It has no trigger: combine it with one.</summary>
public sealed class IsAnyRoomStepBuildEnoughConditionConfig(BaseConditionParams? baseArgs)
    : GameConditionConfig(nameof(RoomConditionTypeEnum.IsAnyRoomStepBuildEnough), baseArgs)
{
    public IsAnyRoomStepBuildEnoughConditionConfig() : this(null) { }
}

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
