using Client.Gameplay.RoomBuild.Room.Profile;
using Services.Commands;

namespace Client.Gameplay.RoomBuild.Room.Switching;

/// <summary>Hides the dice board, which stands inside the room.</summary>
public sealed class RoomSwitchGameCommandStep1StartCheck(
    IGameCommandsService commandsService, RoomChangeParams roomChangeArgs, IEventBus eventBus, ILogsService logsService,
    SingleCallback<CommandResult>? callback, CommandRunParams commandRunArgs)
    : BaseRoomSwitchGameCommand(commandsService, roomChangeArgs, eventBus, logsService, callback, commandRunArgs)
{
    protected override void AfterStart()
    {
        SetBoardVisible(false);
        RunEvents(RoomSwitchStepEnum.PreCheck);
        Complete(CommandResult.Success);
    }
}
