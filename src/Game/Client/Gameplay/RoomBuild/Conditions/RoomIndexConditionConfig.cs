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
