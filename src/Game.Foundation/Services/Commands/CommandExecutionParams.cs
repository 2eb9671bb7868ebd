namespace Services.Commands;

/// <summary>What a started command hands to whoever carries it out. Features derive their own to add what they need to know.</summary>
public class CommandExecutionParams(string commandName, SingleCallback<CommandResult> callback)
{
    public string CommandName { get; } = commandName;
    public SingleCallback<CommandResult> Callback { get; } = callback;
}
