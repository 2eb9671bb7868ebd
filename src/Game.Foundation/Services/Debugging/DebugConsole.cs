using Services.Database.LocalResources;

namespace Services.Debugging.RuntimeDebugs;

/// <summary>Buttons and lines of text for developers. The first segment of a path names the tab; labels are read again every frame.</summary>
public interface IDebugConsole : IDisposable
{
    void AddAction(string path, string name, Func<string>? actionNameGetter, Action? action);
    void AddInfo(string path, string name, Func<string> textGetter);
    void RemoveAction(string actionName);
    void OpenTab(string tabName);
}

/// <summary>The console on the screen. Its own entries switch the other tools on and off.</summary>
public sealed class DebugConsole : IDebugConsole
{
    const string PATH_DEBUG = "Debug/";

    readonly DebugTool[] _tools;
    readonly DebugCanvasView _view;

    public DebugConsole(IDebugService debugService, DebugTool debugPanel, DebugTool logConsole, DebugTool performanceMonitor, DebugTool menu)
    {
        _tools = [debugPanel, logConsole, performanceMonitor, menu];
        _view = debugPanel.ToolInst.Get<DebugCanvasView>()!;
        Add("PerformanceOn", static () => "Performance: On", performanceMonitor.Show);
        Add("PerformanceOff", static () => "Performance: Off", performanceMonitor.Hide);
        Add("ConsoleOn", static () => "Console: On", logConsole.Show);
        Add("ConsoleOff", static () => "Console: Off", logConsole.Hide);
        Add(nameof(debugService.IsDebugStorageOn), () => $"IsDebugStorageOn: {debugService.IsDebugStorageOn}",
            () => debugService.IsDebugStorageOn = !debugService.IsDebugStorageOn);
        Add(nameof(_view.IsDebugCanvasSwitcherButtonVisible), () => $"Is Debug Canvas Button Visible: {_view.IsDebugCanvasSwitcherButtonVisible}",
            () => _view.IsDebugCanvasSwitcherButtonVisible = !_view.IsDebugCanvasSwitcherButtonVisible);
        Add("DebugMenu", () => $"Debug Menu: {menu.IsShown}", () => menu.IsShown = !menu.IsShown);

        void Add(string name, Func<string> label, Action action) => AddAction(PATH_DEBUG, name, label, action);
    }

    public void AddAction(string path, string name, Func<string>? actionNameGetter, Action? action) =>
        _view.AddButton(TabOf(path), name, actionNameGetter, action);

    public void AddInfo(string path, string name, Func<string> textGetter) => _view.AddInfoText(TabOf(path), name, textGetter);
    public void RemoveAction(string actionName) => _view.RemoveButton(actionName);
    public void OpenTab(string tabName) => _view.OpenTab(TabOf(tabName));

    public void Dispose()
    {
        foreach (var tool in _tools) tool.Hide();
    }

    static string TabOf(string path) => path.Split('/')[0];
}

/// <summary>Something for developers that lies over the game: made when it is first shown, gone when it is hidden.</summary>
public sealed class DebugTool(Template template)
{
    SceneObject? _toolInst;

    public SceneObject ToolInst => _toolInst.Exists() ? _toolInst : _toolInst = template.Make();

    /// <summary>Unlike <see cref="Hide"/>, switching it off here keeps its content.</summary>
    public bool IsShown
    {
        get => _toolInst.Exists() && _toolInst.ActiveInTree;
        set
        {
            if (value != IsShown) ToolInst.SetActive(value);
        }
    }

    public void Show() => ToolInst.SetActive(true);

    public void Hide()
    {
        if (_toolInst.Exists()) _toolInst.Destroy();
    }
}

public interface IDebugConsoleFactory
{
    /// <summary>Null when the console cannot be built.</summary>
    IDebugConsole? Create(IDebugService debugService);
}

public sealed class DebugConsoleFactory(ILocalResourcesService localDatabase) : IDebugConsoleFactory
{
    public IDebugConsole? Create(IDebugService debugService) =>
        Load("Tools/DebugPanel") is { } panel && Load("Tools/LogConsole") is { } logs && Load("Tools/PerformanceMonitor") is { } performance
        && Load("Tools/DebugMenu") is { } menu
            ? new DebugConsole(debugService, panel, logs, performance, menu)
            : null;

    DebugTool? Load(string path) => localDatabase.Load<Template>(path) is { } template ? new(template) : null;
}
