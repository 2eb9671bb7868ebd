using Gameplay.Conditions;

namespace Client.Gameplay.RoomBuild.Conditions;

/// <summary>The player can afford a step of the latest room, or a new room waits. It has no trigger: combine it with one.</summary>
public sealed class IsAnyRoomStepBuildEnoughConditionConfig(BaseConditionParams? baseArgs)
    : GameConditionConfig(nameof(RoomConditionTypeEnum.IsAnyRoomStepBuildEnough), baseArgs)
{
    public IsAnyRoomStepBuildEnoughConditionConfig() : this(null) { }
}
