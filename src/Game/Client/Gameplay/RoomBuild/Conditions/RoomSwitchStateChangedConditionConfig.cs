using Gameplay.Conditions;
using Services.JsonSerialization;

namespace Client.Gameplay.RoomBuild.Conditions;

/// <summary>The way from one room to the next has come to that step; the room "none" stands for any.</summary>
public sealed class RoomSwitchStateChangedConditionConfig(
    RoomIdEnum exitRoomId, RoomIdEnum enterRoomId, RoomSwitchStepEnum switchStep, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(RoomConditionTypeEnum.RoomSwitchStateChanged), baseArgs)
{
    public RoomSwitchStateChangedConditionConfig() : this(RoomIdEnum.none, RoomIdEnum.none, RoomSwitchStepEnum.PreCheck) { }

    [JsonMember("exitRoomId")] string? ExitRoomName { get; set; } = exitRoomId.ToString();
    [JsonMember("enterRoomId")] string? EnterRoomName { get; set; } = enterRoomId.ToString();
    [JsonMember("changeStep")] string? SwitchStepName { get; set; } = switchStep.ToString();

    public RoomIdEnum ExitRoomId => ParseName<RoomIdEnum>(ExitRoomName, ignoreCase: true);
    public RoomIdEnum EnterRoomId => ParseName<RoomIdEnum>(EnterRoomName, ignoreCase: true);
    public RoomSwitchStepEnum RoomSwitchStep => ParseName<RoomSwitchStepEnum>(SwitchStepName, ignoreCase: true);
}
