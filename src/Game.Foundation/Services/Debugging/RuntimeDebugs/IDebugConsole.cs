namespace Services.Debugging.RuntimeDebugs;

/// <summary>Buttons and lines of text for developers. The first segment of a path names the tab; labels are read again every frame.</summary>
public interface IDebugConsole : IDisposable
{
    void AddAction(string path, string name, Func<string>? actionNameGetter, Action? action);
    void AddInfo(string path, string name, Func<string> textGetter);
    void RemoveAction(string actionName);
    void OpenTab(string tabName);
}
