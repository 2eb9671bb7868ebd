namespace Core.Events;

public enum ExecutionContext
{
    /// <summary>Inside the call.</summary>
    Default = 0,
    /// <summary>In the main thread's next turn.</summary>
    MainThread = 1,
    ThreadPool = 2,
}
