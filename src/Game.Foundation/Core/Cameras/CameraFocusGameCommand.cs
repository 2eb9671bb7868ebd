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

    protected override void AfterExit() { }
    protected override void OnUpdate(float deltaTime) { }
    protected override bool GetEquals(GameCommand other) => other is CameraFocusGameCommand;

    public override string ToString() => $"{base.ToString()}: coords={targetId}";
}
