using Core.UI.Popups.Info;
using Services.Debugging.RuntimeDebugs;

namespace Core.UI.Popups;

public sealed class DebugPanelConfigurer_Popups(IPopupsService popupsService) : DebugPanelConfigurer
{
    const string InfoAction = "Popup: info";

    IDebugConsole? _console;

    protected override string ROOT => "Popup/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        _console = console;
        console.AddAction(ROOT, InfoAction, static () => InfoAction, () => popupsService.ShowPopup(new InfoPopupId(), new InfoPopupOpenParams("Test", "Test")));
    }

    protected override void AfterDispose() => _console?.RemoveAction(InfoAction);
}
