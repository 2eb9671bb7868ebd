using Services.Commands;
using Services.Commands.Server;

namespace Client.Gameplay.Ringroll.DiceRolling;

public sealed class PurchaseRollDiceRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : ServerRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request) =>
        new RollDiceGameCommand(GameCommandsService, LogsService, request.Callback, request.RunArgs, request.GetText(CommandParamEnum.PointString) ?? "");
}
