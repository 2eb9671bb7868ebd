namespace Services.Commands;

/// <summary>A command that carries nothing but the name of the request.</summary>
public class GenericGameCommand(
    string commandName,
    IGameCommandsService commandsService,
    ILogsService logsService,
    SingleCallback<CommandResult>? callback,
    CommandRunParams commandRunArgs) : GameCommand(commandsService, logsService, callback, commandRunArgs, commandName)
{
    protected virtual CommandExecutionParams GetCommand() => new(CommandName, new(Complete));

    protected override void AfterStart() => CommandsService.ExecuteCommand(GetCommand());
    protected override void AfterExit() { }
    protected override void OnUpdate(float deltaTime) { }
    protected override bool GetEquals(GameCommand other) => other is GenericGameCommand;
}
