using Services.Debugging.RuntimeDebugs.Views;

namespace Services.Debugging.RuntimeDebugs.Tools;

/// <summary>The console on the screen. Its own entries switch the other tools on and off.</summary>
public sealed class DebugConsole : IDebugConsole
{
    const string PATH_DEBUG = "Debug/";

    readonly DebugTool _debugPanel, _logConsole, _performanceMonitor;
    readonly DebugCanvasView _view;

    public DebugConsole(IDebugService debugService, DebugTool debugPanel, DebugTool logConsole, DebugTool performanceMonitor)
    {
        (_debugPanel, _logConsole, _performanceMonitor) = (debugPanel, logConsole, performanceMonitor);
        _view = debugPanel.ToolInst.Get<DebugCanvasView>()!;
        Add("PerformanceOn", static () => "Performance: On", performanceMonitor.Show);
        Add("PerformanceOff", static () => "Performance: Off", performanceMonitor.Hide);
        Add("ConsoleOn", static () => "Console: On", logConsole.Show);
        Add("ConsoleOff", static () => "Console: Off", logConsole.Hide);
        Add(nameof(debugService.IsDebugStorageOn), () => $"IsDebugStorageOn: {debugService.IsDebugStorageOn}",
            () => debugService.IsDebugStorageOn = !debugService.IsDebugStorageOn);
        Add(nameof(_view.IsDebugCanvasSwitcherButtonVisible), () => $"Is Debug Canvas Button Visible: {_view.IsDebugCanvasSwitcherButtonVisible}",
            () => _view.IsDebugCanvasSwitcherButtonVisible = !_view.IsDebugCanvasSwitcherButtonVisible);

        void Add(string name, Func<string> label, Action action) => AddAction(PATH_DEBUG, name, label, action);
    }

    public void AddAction(string path, string name, Func<string>? actionNameGetter, Action? action) =>
        _view.AddButton(TabOf(path), name, actionNameGetter, action);

    public void AddInfo(string path, string name, Func<string> textGetter) => _view.AddInfoText(TabOf(path), name, textGetter);
    public void RemoveAction(string actionName) => _view.RemoveButton(actionName);
    public void OpenTab(string tabName) => _view.OpenTab(TabOf(tabName));

    public void Dispose()
    {
        _debugPanel.Hide();
        _logConsole.Hide();
        _performanceMonitor.Hide();
    }

    static string TabOf(string path) => path.Split('/')[0];
}
