using Client.Gameplay.RoomBuild.Room.Events;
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

/// <summary>Notices only what happens after it was created. The last step of a switch counts until the next switch begins.</summary>
public sealed class RoomSwitchStateChangedConditionRuntime(RoomSwitchStateChangedConditionConfig config, IEventBus eventBus, ILogsService logsService)
    : ConditionRuntime(config, logsService)
{
    RoomEvents.RoomSwitchStateChanged? _last;

    protected override void OnStart() => Watch<RoomEvents.RoomSwitchStateChanged>(eventBus, change =>
    {
        _last = change;
        CheckIfReady();
    });

    protected override bool Evaluate() => _last is not null
        && IsRoom(config.ExitRoomId, _last.ExitRoomId) && IsRoom(config.EnterRoomId, _last.EnterRoomId) && config.RoomSwitchStep == _last.SwitchStep;

    static bool IsRoom(RoomIdEnum wanted, RoomIdEnum room) => wanted == RoomIdEnum.none || wanted == room;
}

public sealed class RoomSwitchStateChangedConditionRuntimeFactory(IEventBus eventBus, ILogsService logsService)
    : ConditionRuntimeFactory<RoomSwitchStateChangedConditionConfig>(config => new RoomSwitchStateChangedConditionRuntime(config, eventBus, logsService));
