using Services.Commands;

namespace Client.Gameplay.Ringroll.Roll;

public sealed class SwitchToTowerCommandExecutionParams(string commandName, SingleCallback<CommandResult> callback, int multiplier)
    : CommandExecutionParams(commandName, callback)
{
    /// <summary>The roll's, which the mode's rewards are multiplied by.</summary>
    public int Multiplier { get; } = multiplier;
}

public sealed class SwitchToLuckyBoxCommandExecutionParams(string commandName, SingleCallback<CommandResult> callback, int multiplier)
    : CommandExecutionParams(commandName, callback)
{
    /// <summary>The roll's, which the mode's rewards are multiplied by.</summary>
    public int Multiplier { get; } = multiplier;
}
