using System.Numerics;
using Services.Commands;
using Services.Commands.Server;

namespace Core.Cameras;

public sealed class CameraFocusGameCommand(
    string? targetId,
    float durationSec,
    IGameCommandsService commandsService,
    ILogsService logsService,
    SingleCallback<CommandResult>? callback,
    CommandRunParams runArgs) : GameCommand(commandsService, logsService, callback, runArgs)
{
    protected override void AfterStart() => CommandsService.ExecuteCommand(
        new CameraFocusCommandExecutionParams(nameof(GameCommandEnum.FocusCameraOnCoords), new(Complete), targetId, durationSec));

    protected override bool GetEquals(GameCommand other) => other is CameraFocusGameCommand;

    /// <summary>The coordinates are always 0 here: only the executor knows where the target is.</summary>
    public override string ToString() => $"{base.ToString()}: coords={Vector3.Zero}";
}

public sealed class CameraFocusCommandExecutionParams(string commandName, SingleCallback<CommandResult> callback, string? targetId, float durationSec)
    : CommandExecutionParams(commandName, callback)
{
    public string? TargetId { get; } = targetId;
    public float DurationSec { get; } = durationSec;
}

public sealed class FocusCameraOnCoordsServerRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : ServerRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request) => new CameraFocusGameCommand(
        request.GetText(CommandParamEnum.CameraFocusTargetId), request.GetFloat(CommandParamEnum.CameraFocusDurationFloat),
        GameCommandsService, LogsService, request.Callback, request.RunArgs);
}
