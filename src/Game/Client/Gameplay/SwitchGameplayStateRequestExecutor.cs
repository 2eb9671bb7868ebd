using Services.Commands;
using Services.Commands.Server;

namespace Client.Gameplay;

public sealed class SwitchGameplayStateRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : ServerRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand? CreateCommand(ServerCommandRequest request)
    {
        var command = request.GetEnum<GameplayStateCommandEnum>(CommandParamEnum.CommandIdString);
        if (command != GameplayStateCommandEnum.None)
            return new SwitchGameplayStateGameCommand(GameCommandsService, LogsService, request.Callback, request.RunArgs, command);

        LogsService.Error($"Unknown location: {GameplayStateCommandEnum.None}");
        return null;
    }
}
