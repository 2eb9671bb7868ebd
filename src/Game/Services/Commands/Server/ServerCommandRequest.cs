namespace Services.Commands.Server;

/// <param name="commandName">A <see cref="GameCommandEnum"/> value's name.</param>
/// <param name="parameters">By the names of <see cref="CommandParamEnum"/> values.</param>
public abstract class ServerCommandRequest(
    string commandName, SingleCallback<CommandResult>? callback, IReadOnlyDictionary<string, object?>? parameters, CommandRunParams runArgs)
{
    public string CommandName { get; } = commandName;
    public SingleCallback<CommandResult>? Callback { get; } = callback;
    public IReadOnlyDictionary<string, object?> Parameters { get; } = parameters ?? EmptyParameters;
    public CommandRunParams RunArgs { get; } = runArgs;

    static readonly IReadOnlyDictionary<string, object?> EmptyParameters = new Dictionary<string, object?>();

    public override string ToString() => $"{CommandName} {string.Join(' ', Parameters)}";
}
