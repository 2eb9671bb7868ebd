using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.RoomBuild.Room.Profile;
using Services.Commands;

namespace Client.Gameplay.RoomBuild.Room.Switching;

/// <summary>Takes the room that is left off the screen.</summary>
public sealed class RoomSwitchGameCommandStep2PrevRoomExit(
    IGameCommandsService gameCommandsExecutor, RoomChangeParams roomChangeArgs, IRegs regs, IEventBus eventBus, ILogsService logsService,
    SingleCallback<CommandResult>? callback, CommandRunParams commandRunArgs)
    : BaseRoomSwitchGameCommand(gameCommandsExecutor, roomChangeArgs, eventBus, logsService, callback, commandRunArgs)
{
    protected override void AfterStart()
    {
        RunEvents(RoomSwitchStepEnum.ExitPrevRoom);
        if (regs.Resolve<IRoomService>()?.GetRoomViewModel(Change.ExitRoomId) is { } room && room.Id != Change.NextRoomId)
        {
            room.Dispose();
            EventBus.Fire(new RoomEvents.RoomExitedEvent(room.Id.ToString(), room.State.ToString(), $"{room.CurrentStep}"));
        }
        Complete(CommandResult.Success);
    }
}
