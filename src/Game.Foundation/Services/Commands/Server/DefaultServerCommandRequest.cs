namespace Services.Commands.Server;

public sealed class DefaultServerCommandRequest(
    string commandName,
    CommandRunParams runArgs,
    SingleCallback<CommandResult>? callback = null,
    IReadOnlyDictionary<string, object?>? parameters = null) : ServerCommandRequest(commandName, callback, parameters, runArgs);
