using Client.Gameplay.RoomBuild.Room.Profile;
using Services.Commands;

namespace Client.Gameplay.RoomBuild.Room.Switching;

/// <summary>Builds the next room on the screen. One that can't be shown fails here, and the board comes back without it.</summary>
public sealed class RoomSwitchGameCommandStep3NextRoomEnter(
    IGameCommandsService gameCommandsExecutor, RoomChangeParams roomChangeArgs, IRegs regs, IEventBus eventBus, ILogsService logsService,
    SingleCallback<CommandResult>? callback, CommandRunParams commandRunArgs)
    : BaseRoomSwitchGameCommand(gameCommandsExecutor, roomChangeArgs, eventBus, logsService, callback, commandRunArgs)
{
    protected override void AfterStart()
    {
        RunEvents(RoomSwitchStepEnum.EnterNextRoom);
        EnterAsync().Forget();
    }

    async Task EnterAsync()
    {
        try
        {
            var room = regs.Resolve<IRoomService>()?.GetRoomViewModel(Change.NextRoomId)
                ?? throw new InvalidOperationException("It is not configured.");
            await room.InitAsync(null);
            Complete(CommandResult.Success);
        }
        catch (Exception error)
        {
            LogsService.Exception($"The room \"{Change.NextRoomId}\" can't be shown: {error.Message}", error);
            Complete(CommandResult.Fail);
        }
    }
}
