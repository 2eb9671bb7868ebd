namespace Services.Debugging.RuntimeDebugs;

public sealed class DebugConfig
{
    public bool IsConsoleOn { get; init; }
}
