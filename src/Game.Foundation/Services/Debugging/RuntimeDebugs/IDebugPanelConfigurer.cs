namespace Services.Debugging.RuntimeDebugs;

public interface IDebugPanelConfigurer : IDisposable
{
    string Key { get; }
    void AddPanel(IDebugConsole console);
}
