using Client.Gameplay.Ringroll.Challenges;
using Client.Gameplay.Ringroll.Roll;
using Services.Commands;
using Services.Commands.Server;

namespace Client.Gameplay.LuckyBox;

public sealed class StartLuckyBoxModeGameCommand(
    IGameCommandsService commandsService,
    IGameplayActivity gameplayActivity,
    ILogsService logsService,
    SingleCallback<CommandResult>? serverCommandCallback,
    int multiplier,
    CommandRunParams commandRunArgs)
    : StartChallengeGameCommand(
        commandsService, gameplayActivity, logsService, serverCommandCallback, multiplier, commandRunArgs, GameplayStateEnum.LuckyBox,
        new SwitchToLuckyBoxCommandExecutionParams(nameof(GameCommandEnum.StartLuckyBox), new(), multiplier));

public sealed class StartLuckyBoxModeRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : StartChallengeRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request, IGameplayActivity hub, int multiplier) =>
        new StartLuckyBoxModeGameCommand(GameCommandsService, hub, LogsService, request.Callback, multiplier, request.RunArgs);
}
