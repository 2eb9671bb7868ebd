using Client.Gameplay.RoomBuild.Room.Profile;
using Services.Commands;
using Services.Commands.Server;

namespace Client.Gameplay.RoomBuild.Room.Switching;

/// <summary>Base of the four: a request without a room stands for a change from none to none.</summary>
public abstract class RoomSwitchRequestExecutor(IGameCommandsService commands, ILogsService logsService) : ServerRequestExecutor(commands, logsService)
{
    protected sealed override GameCommand CreateCommand(ServerCommandRequest request) =>
        CreateCommand(request, request.Get<RoomChangeParams>(CommandParamEnum.RoomSwitchParamsObject));

    protected abstract GameCommand CreateCommand(ServerCommandRequest request, RoomChangeParams change);
}

public sealed class StartCheckOfRoomSwitchingRequestExecutor(IGameCommandsService commands, IEventBus eventBus, ILogsService logsService)
    : RoomSwitchRequestExecutor(commands, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request, RoomChangeParams change) =>
        new RoomSwitchGameCommandStep1StartCheck(GameCommandsService, change, eventBus, LogsService, request.Callback, request.RunArgs);
}

public sealed class ExitRoomOfRoomSwitchingRequestExecutor(IGameCommandsService commands, IRegs regs, IEventBus eventBus, ILogsService logsService)
    : RoomSwitchRequestExecutor(commands, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request, RoomChangeParams change) =>
        new RoomSwitchGameCommandStep2PrevRoomExit(GameCommandsService, change, regs, eventBus, LogsService, request.Callback, request.RunArgs);
}

public sealed class EnterRoomOfRoomSwitchingRequestExecutor(IGameCommandsService commands, IRegs regs, IEventBus eventBus, ILogsService logsService)
    : RoomSwitchRequestExecutor(commands, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request, RoomChangeParams change) =>
        new RoomSwitchGameCommandStep3NextRoomEnter(GameCommandsService, change, regs, eventBus, LogsService, request.Callback, request.RunArgs);
}

public sealed class PostEnterCheckOfRoomSwitchingRequestExecutor(IGameCommandsService commands, IEventBus eventBus, ILogsService logsService)
    : RoomSwitchRequestExecutor(commands, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request, RoomChangeParams change) =>
        new RoomSwitchGameCommandStep4CompleteCheck(GameCommandsService, change, LogsService, eventBus, request.Callback, request.RunArgs);
}
