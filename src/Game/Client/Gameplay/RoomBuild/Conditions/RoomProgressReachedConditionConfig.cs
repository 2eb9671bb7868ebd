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
