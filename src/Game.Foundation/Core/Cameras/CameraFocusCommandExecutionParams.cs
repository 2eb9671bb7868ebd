using Services.Commands;

namespace Core.Cameras;

public sealed class CameraFocusCommandExecutionParams(string commandName, SingleCallback<CommandResult> callback, string? targetId, float durationSec)
    : CommandExecutionParams(commandName, callback)
{
    public string? TargetId { get; } = targetId;
    public float DurationSec { get; } = durationSec;
}
