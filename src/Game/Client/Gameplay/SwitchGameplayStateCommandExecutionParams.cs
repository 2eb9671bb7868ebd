using Services.Commands;

namespace Client.Gameplay;

public sealed class SwitchGameplayStateCommandExecutionParams(
    string commandName, SingleCallback<CommandResult> callback, GameplayStateCommandEnum gameplayStateCommandType)
    : CommandExecutionParams(commandName, callback)
{
    public GameplayStateCommandEnum GameplayStateCommandType { get; } = gameplayStateCommandType;
}
