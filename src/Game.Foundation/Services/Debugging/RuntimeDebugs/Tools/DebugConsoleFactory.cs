using Services.Database.LocalResources;

namespace Services.Debugging.RuntimeDebugs.Tools;

public sealed class DebugConsoleFactory(ILocalResourcesService localDatabase) : IDebugConsoleFactory
{
    public IDebugConsole? Create(IDebugService debugService) =>
        Load("Tools/DebugPanel") is { } panel && Load("Tools/LogConsole") is { } logs && Load("Tools/PerformanceMonitor") is { } performance
            ? new DebugConsole(debugService, panel, logs, performance)
            : null;

    DebugTool? Load(string path) => localDatabase.Load<Template>(path) is { } template ? new(template) : null;
}
