using Client.Gameplay.RoomBuild.Room.Events;
using Gameplay.Conditions;

namespace Client.Gameplay.RoomBuild.Conditions.Runtimes;

/// <summary>Knows only what happens after it was made. The last step of a switch holds until the next switch.</summary>
public sealed class RoomSwitchStateChangedConditionRuntime : RoomConditionRuntime
{
    readonly RoomSwitchStateChangedConditionConfig _config;
    RoomEvents.RoomSwitchStateChanged? _last;

    public RoomSwitchStateChangedConditionRuntime(RoomSwitchStateChangedConditionConfig config, IEventBus eventBus, ILogsService logsService)
        : base(config, eventBus, logsService)
    {
        _config = config;
        Watch<RoomEvents.RoomSwitchStateChanged>(change => _last = change);
    }

    protected override bool Evaluate() => _last is not null
        && IsRoom(_config.ExitRoomId, _last.ExitRoomId) && IsRoom(_config.EnterRoomId, _last.EnterRoomId) && _config.RoomSwitchStep == _last.SwitchStep;

    static bool IsRoom(RoomIdEnum wanted, RoomIdEnum room) => wanted == RoomIdEnum.none || wanted == room;
}

public sealed class RoomSwitchStateChangedConditionRuntimeFactory(IEventBus eventBus, ILogsService logsService)
    : ConditionRuntimeFactory<RoomSwitchStateChangedConditionConfig>
{
    protected override ConditionRuntime Make(RoomSwitchStateChangedConditionConfig config) =>
        new RoomSwitchStateChangedConditionRuntime(config, eventBus, logsService);
}
