using Services.Commands;

namespace Core.UI.Popups;

public sealed class PopupOpenExecutionParams(
    string commandName, SingleCallback<CommandResult> callback, string popupType, PopupOpenParams openParams, string? uid)
    : CommandExecutionParams(commandName, callback)
{
    public string PopupType { get; } = popupType;
    public PopupOpenParams OpenParams { get; } = openParams;
    public string? Uid { get; } = uid;
}
