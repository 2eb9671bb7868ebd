namespace Client.Gameplay.RoomBuild.Room;

/// <summary>The hub's step that shows the room in which the dice board stands.</summary>
public sealed class RoomStartInitChainHandler(IRoomService roomService, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args) => PassOnAfter(roomService.StartAsync(), args);
}
