using Client.Gameplay.RoomBuild.Room.Profile;
using Services.Commands;

namespace Client.Gameplay.RoomBuild.Room.Switching;

/// <summary>Brings the dice board back.</summary>
public sealed class RoomSwitchGameCommandStep4CompleteCheck(
    IGameCommandsService commandsService, RoomChangeParams roomChangeArgs, ILogsService logsService, IEventBus eventBus,
    SingleCallback<CommandResult>? callback, CommandRunParams commandRunArgs)
    : BaseRoomSwitchGameCommand(commandsService, roomChangeArgs, eventBus, logsService, callback, commandRunArgs)
{
    protected override void AfterStart()
    {
        SetBoardVisible(true);
        RunEvents(RoomSwitchStepEnum.PostCheck);
        Complete(CommandResult.Success);
    }
}
