using Gameplay.Conditions;
using Services.JsonSerialization;

namespace Client.Gameplay.RoomBuild.Conditions;

/// <summary>Compares the name of the room that is shown.</summary>
public sealed class RoomIdConditionConfig(RoomIdEnum roomId, CompareTypeEnum compareType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(RoomConditionTypeEnum.RoomId), baseArgs)
{
    public RoomIdConditionConfig() : this(RoomIdEnum.none, CompareTypeEnum.NONE) { }

    [JsonMember("roomId")] string? RoomName { get; set; } = roomId.ToString();

    public RoomIdEnum RoomId => ParseName<RoomIdEnum>(RoomName, ignoreCase: true);
    public CompareTypeEnum CompareType { get; private set; } = compareType;
}
