using Services.Commands;
using Services.Commands.Server;

namespace Client.Gameplay;

public static class GameplayModeRequests
{
    /// <summary>Asks for another mode. The request waits for its turn in the command queue.</summary>
    public static void SwitchMode(this IServerService server, GameplayStateCommandEnum mode, CommandRunParams? runParams = null) =>
        server.TryRequest(new DefaultServerCommandRequest(nameof(GameCommandEnum.SwitchGameplayState), runParams ?? new(), new(),
            new Dictionary<string, object?> { [nameof(CommandParamEnum.CommandIdString)] = mode.ToString() }));
}

/// <summary>
/// Switches the game mode. Done as soon as the new mode is the current one, though it may still be entering. A switch that is refused succeeds too.
/// </summary>
public sealed class SwitchGameplayStateGameCommand(
    IGameCommandsService commandsService,
    ILogsService logsService,
    SingleCallback<CommandResult>? callback,
    CommandRunParams commandRunArgs,
    GameplayStateCommandEnum stateSwitchCommandType) : GameCommand(commandsService, logsService, callback, commandRunArgs)
{
    readonly GameplayStateCommandEnum _stateSwitchCommandType = stateSwitchCommandType;

    public override string ToString() => $"{base.ToString()}: location={_stateSwitchCommandType}";

    protected override void AfterStart() => CommandsService.ExecuteCommand(new SwitchGameplayStateCommandExecutionParams(
        nameof(GameCommandEnum.SwitchGameplayState), new(Complete), _stateSwitchCommandType));

    protected override void OnUpdate(float deltaTime)
    {
        var current = GlobalRegs.Regs.Need<IGameplayActivity>().GameplayStateMachine?.CurrentState;
        if (current == GameplayStateMachineModel.TargetOf(_stateSwitchCommandType)) Complete(CommandResult.Success);
    }

    protected override bool GetEquals(GameCommand other) =>
        other is SwitchGameplayStateGameCommand command && command._stateSwitchCommandType == _stateSwitchCommandType;
}

public sealed class SwitchGameplayStateCommandExecutionParams(
    string commandName, SingleCallback<CommandResult> callback, GameplayStateCommandEnum gameplayStateCommandType)
    : CommandExecutionParams(commandName, callback)
{
    public GameplayStateCommandEnum GameplayStateCommandType { get; } = gameplayStateCommandType;
}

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
