namespace Services.Commands.Server;

public sealed class DefaultServerCommandRequest : ServerCommandRequest
{
    public DefaultServerCommandRequest(
        string commandName,
        CommandRunParams runArgs,
        SingleCallback<CommandResult>? callback = null,
        IReadOnlyDictionary<string, object?>? parameters = null) : base(commandName, callback, parameters, runArgs) => IsResponseReady = true;
}
