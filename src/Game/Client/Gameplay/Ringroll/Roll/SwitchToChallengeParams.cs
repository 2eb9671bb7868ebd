using Services.Commands;

namespace Client.Gameplay.Ringroll.Roll;

public sealed class SwitchToTowerCommandExecutionParams(string commandName, SingleCallback<CommandResult> callback, int multiplier)
    : CommandExecutionParams(commandName, callback)
{
    /// <summary>The multiplier of the roll, which also applies to the mode's rewards.</summary>
    public int Multiplier { get; } = multiplier;
}

public sealed class SwitchToLuckyBoxCommandExecutionParams(string commandName, SingleCallback<CommandResult> callback, int multiplier)
    : CommandExecutionParams(commandName, callback)
{
    /// <summary>The multiplier of the roll, which also applies to the mode's rewards.</summary>
    public int Multiplier { get; } = multiplier;
}
