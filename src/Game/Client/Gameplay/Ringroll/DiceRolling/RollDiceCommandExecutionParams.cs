using Services.Commands;
using Services.Commands.Server;

namespace Client.Gameplay.Ringroll.DiceRolling;

public sealed class RollDiceCommandExecutionParams(SingleCallback<CommandResult> callback, string requestPoint)
    : CommandExecutionParams(nameof(GameCommandEnum.PurchaseRollDice), callback)
{
    public string RequestPoint { get; } = requestPoint;
}
