namespace Services.Debugging.RuntimeDebugs;

public interface IDebugConsoleFactory
{
    /// <summary>Null when the console cannot be built.</summary>
    IDebugConsole? Create(IDebugService debugService);
}
