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
    protected override bool Evaluate() =>
        roomService.Value is { } rooms && (rooms.IsEnoughToBuildAnyStep(rooms.LatestRoomIndex) || rooms.IsNewRoomWaitingToStart);
}

public sealed class IsAnyRoomStepBuildEnoughConditionRuntimeFactory(ILazy<IRoomService> roomService)
    : ConditionRuntimeFactory<IsAnyRoomStepBuildEnoughConditionConfig>(config => new IsAnyRoomStepBuildEnoughConditionRuntime(config, roomService));
