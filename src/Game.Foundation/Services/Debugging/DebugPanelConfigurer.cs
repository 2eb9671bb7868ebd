namespace Services.Debugging.RuntimeDebugs;

public interface IDebugPanelConfigurer : IDisposable
{
    string Key { get; }
    void AddPanel(IDebugConsole console);
}

/// <summary>Base of the features' debug panels: each gets the console as soon as there is one.</summary>
public abstract class DebugPanelConfigurer : IDebugPanelConfigurer
{
    public string Key => GetType().Name;

    /// <summary>Path of the panel: the name of a tab, then a slash.</summary>
    protected abstract string ROOT { get; }

    public void AddPanel(IDebugConsole console) => AddPanelToConsole(console);
    public void Dispose()
    {
        AfterDispose();
        GC.SuppressFinalize(this);
    }

    protected abstract void AddPanelToConsole(IDebugConsole console);

    protected virtual void AfterDispose() { }
}
