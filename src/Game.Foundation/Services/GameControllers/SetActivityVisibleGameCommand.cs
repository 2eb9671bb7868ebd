using Services.Commands;
using Services.Commands.Server;

namespace Services.GameControllers;

/// <summary>Shows or hides the gameplay hub, and all modes with it.</summary>
public sealed class SetActivityVisibleGameCommand(
    IGameCommandsService commandsService,
    ILogsService logsService,
    SingleCallback<CommandResult>? callback,
    CommandRunParams commandRunArgs,
    string controllerName,
    bool isVisible) : GameCommand(commandsService, logsService, callback, commandRunArgs)
{
    readonly string _controllerName = controllerName;
    readonly bool _isVisible = isVisible;

    public override string ToString() => $"{base.ToString()} ControllerName: {_controllerName} IsVisible: {_isVisible}";

    protected override void AfterStart() => CommandsService.ExecuteCommand(new SetActivityVisibleCommandExecutionParams(
        nameof(GameCommandEnum.SetControllerVisible), new(Complete), _controllerName, _isVisible));

    protected override bool GetEquals(GameCommand other) =>
        other is SetActivityVisibleGameCommand command && command._controllerName == _controllerName && command._isVisible == _isVisible;
}

public sealed class SetActivityVisibleCommandExecutionParams(
    string commandName, SingleCallback<CommandResult> singleCallback, string controllerName, bool isVisible)
    : CommandExecutionParams(commandName, singleCallback)
{
    public string ControllerName { get; } = controllerName;
    public bool IsVisible { get; } = isVisible;
}

public sealed class SetControllerVisibleRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : ServerRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request) => new SetActivityVisibleGameCommand(
        GameCommandsService, LogsService, request.Callback, request.RunArgs,
        request.GetText(CommandParamEnum.ControllerNameString) ?? "", request.GetBool(CommandParamEnum.ControllerIsOnBool));
}
