namespace Core.Patterns.Processes;

public enum ProcessState
{
    UNINITIALIZED = 0,
    REMOVED = 10,
    RUNNING = 20,
    PAUSED = 30,
    SUCCEED = 40,
    FAILED = 50,
    ABORTED = 60,
}
