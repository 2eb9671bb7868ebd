using Client.Gameplay.Ringroll.Challenges;
using Client.Gameplay.Ringroll.Roll;
using Services.Commands;
using Services.Commands.Server;

namespace Client.Gameplay.Tower;

public sealed class StartTowerModeGameCommand(
    IGameCommandsService commandsService,
    IGameplayActivity gameplayActivity,
    ILogsService logsService,
    SingleCallback<CommandResult>? serverCommandCallback,
    int multiplier,
    CommandRunParams commandRunArgs)
    : StartChallengeGameCommand(
        commandsService, gameplayActivity, logsService, serverCommandCallback, multiplier, commandRunArgs, GameplayStateEnum.Tower,
        new SwitchToTowerCommandExecutionParams(nameof(GameCommandEnum.StartTower), new(), multiplier));

public sealed class StartTowerModeRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : StartChallengeRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request, IGameplayActivity hub, int multiplier) =>
        new StartTowerModeGameCommand(GameCommandsService, hub, LogsService, request.Callback, multiplier, request.RunArgs);
}
