using Services.Commands;
using Services.Commands.Server;

namespace Services.Store;

public sealed class HardPurchaseCommandExecutionParams(SingleCallback<CommandResult> callback, string productId, string requestPoint)
    : CommandExecutionParams(nameof(GameCommandEnum.HardPurchase), callback)
{
    public string ProductId { get; } = productId;
    public string RequestPoint { get; } = requestPoint;
}

/// <summary>Buys by request. Until a feature registers an executor for it, the request fails.</summary>
public sealed class HardPurchaseGameCommand(
    IGameCommandsService commandsService, string productId, string requestPoint, ILogsService logsService, SingleCallback<CommandResult>? callback,
    CommandRunParams commandRunArgs)
    : GameCommand(commandsService, logsService, callback, commandRunArgs)
{
    protected override void AfterStart() => CommandsService.ExecuteCommand(new HardPurchaseCommandExecutionParams(new(Complete), productId, requestPoint));

    /// <summary>Two purchases are never the same, even of one product.</summary>
    protected override bool GetEquals(GameCommand other) => ReferenceEquals(this, other);
}

public sealed class HargPurchseRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : ServerRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request) => new HardPurchaseGameCommand(
        GameCommandsService, request.GetText(CommandParamEnum.HardPurchaseProductId) ?? "", request.GetText(CommandParamEnum.HardPurchaseRequestPoint) ?? "",
        LogsService, request.Callback, request.RunArgs);
}
