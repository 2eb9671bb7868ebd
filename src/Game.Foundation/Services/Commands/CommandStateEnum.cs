namespace Services.Commands;

public enum CommandStateEnum
{
    None = 0,
    WaitingForInit = 1,
    Ready = 4,
    Running = 8,
    Completed = 16,
    Disposed = 32,
}
