using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.RoomBuild.Room.Profile;
using Services.Commands;

namespace Client.Gameplay.RoomBuild.Room.Switching;

/// <summary>One of the four steps from one room to another. Conditions and scenarios hear of each.</summary>
public abstract class BaseRoomSwitchGameCommand(
    IGameCommandsService commandsService, RoomChangeParams roomChangeArgs, IEventBus eventBus, ILogsService logsService,
    SingleCallback<CommandResult>? callback, CommandRunParams commandRunArgs)
    : GameCommand(commandsService, logsService, callback, commandRunArgs)
{
    public override bool IsReady => true;

    protected RoomChangeParams Change { get; } = roomChangeArgs;
    protected IEventBus EventBus { get; } = eventBus;

    protected override void AfterExit() { }
    protected override void OnUpdate(float deltaTime) { }

    protected override bool GetEquals(GameCommand other) =>
        other is BaseRoomSwitchGameCommand command && command.GetType() == GetType()
        && (command.Change.ExitRoomId, command.Change.NextRoomId) == (Change.ExitRoomId, Change.NextRoomId);

    protected void RunEvents(RoomSwitchStepEnum switchRoomStep) =>
        EventBus.Fire(new RoomEvents.RoomSwitchStateChanged(switchRoomStep, Change.ExitRoomId, Change.NextRoomId));

    protected static void SetBoardVisible(bool isVisible)
    {
        var hub = Game.Root?.GetScope<IGameplayActivity>();
        hub?.RingrollActivityInst?.SetVisible(isVisible);
        hub?.FieldCoverControllerInst?.SetVisible(isVisible, isInstant: true);
    }
}
