using Services.Commands;
using Services.Commands.Server;

namespace Client.Gameplay;

public sealed class SwitchGameplayStateRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : ServerRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand? CreateCommand(ServerCommandRequest request)
    {
        string? name = request.Parameters.GetValueOrDefault(nameof(CommandParamEnum.CommandIdString))?.ToString();
        if (Enum.TryParse(name, out GameplayStateCommandEnum command) && Enum.IsDefined(command) && command != GameplayStateCommandEnum.None)
            return new SwitchGameplayStateGameCommand(GameCommandsService, LogsService, request.Callback, request.RunArgs, command);

        LogsService.Error($"Unknown location: {GameplayStateCommandEnum.None}");
        return null;
    }
}
