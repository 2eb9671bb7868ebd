using Services.Commands;

namespace Services.GameControllers;

public sealed class SetActivityVisibleCommandExecutionParams(
    string commandName, SingleCallback<CommandResult> singleCallback, string controllerName, bool isVisible)
    : CommandExecutionParams(commandName, singleCallback)
{
    public string ControllerName { get; } = controllerName;
    public bool IsVisible { get; } = isVisible;
}
