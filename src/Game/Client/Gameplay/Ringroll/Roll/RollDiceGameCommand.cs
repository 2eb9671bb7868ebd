using Services.Commands;
using Services.Commands.Server;

namespace Client.Gameplay.Ringroll.Roll;

/// <summary>One roll. It ends when the rewards of the slot have been shown.</summary>
public sealed class RollDiceGameCommand(
    IGameCommandsService commandsService, ILogsService logsService, SingleCallback<CommandResult>? callback, CommandRunParams commandRunArgs, string point)
    : GameCommand(commandsService, logsService, callback, commandRunArgs)
{
    public string Point { get; } = point;

    protected override void AfterStart() => CommandsService.ExecuteCommand(new RollDiceCommandExecutionParams(new(Complete), Point));
    protected override bool GetEquals(GameCommand other) => other is RollDiceGameCommand roll && roll.Point == Point;

    public override string ToString() => $"{base.ToString()} Point: {Point}";
}

public sealed class RollDiceCommandExecutionParams(SingleCallback<CommandResult> callback, string requestPoint)
    : CommandExecutionParams(nameof(GameCommandEnum.PurchaseRollDice), callback)
{
    public string RequestPoint { get; } = requestPoint;
}

public sealed class PurchaseRollDiceRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : ServerRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request) =>
        new RollDiceGameCommand(GameCommandsService, LogsService, request.Callback, request.RunArgs, request.GetText(CommandParamEnum.PointString) ?? "");
}
