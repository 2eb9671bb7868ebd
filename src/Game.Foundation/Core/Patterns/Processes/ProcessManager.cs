namespace Core.Patterns.Processes;

public interface IProcessManager
{
    void AttachProcess(Process process);
}

/// <summary>Advances its processes on every tick of the game's clock, the newest first.</summary>
public sealed class ProcessManager : IProcessManager
{
    readonly List<Process> _processes = [];

    public ProcessManager(IGameTimeService timeService) => timeService.ScaledTick += OnTick;

    public void AttachProcess(Process process) => _processes.Add(process);

    public int GetProcessCount() => _processes.Count;

    /// <param name="immediate">Forgets them now and not at the next tick.</param>
    public void AbortAllProcesses(bool immediate)
    {
        for (int i = _processes.Count - 1; i >= 0; i--) _processes[i].Abort();
        if (immediate) _processes.Clear();
    }

    void OnTick(TimeInfo time)
    {
        for (int i = _processes.Count - 1; i >= 0; i--)
        {
            var process = _processes[i];
            if (process.GetState() == ProcessState.UNINITIALIZED) process.Enter();
            if (process.GetState() == ProcessState.RUNNING) process.Update(EngineTime.Delta);
            if (!process.IsDead()) continue;
            _processes.RemoveAt(i);
            End(process);
        }
    }

    void End(Process process)
    {
        switch (process.GetState())
        {
            case ProcessState.ABORTED: process.Abort(); break;
            case ProcessState.FAILED: process.Fail(); break;
            default:
                process.Success();
                _processes.AddRange(process.GetChilds());
                break;
        }
    }
}
