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
        Process[] aborted = [.. _processes];
        if (immediate) _processes.Clear();
        for (int i = aborted.Length - 1; i >= 0; i--) aborted[i].Abort();
    }

    void OnTick(TimeInfo time)
    {
        for (int i = _processes.Count - 1; i >= 0; i--)
        {
            // A hook may have aborted them all.
            if (i >= _processes.Count) continue;
            var process = _processes[i];
            if (process.GetState() == ProcessState.UNINITIALIZED) process.Enter();
            if (process.GetState() == ProcessState.RUNNING) process.Update(EngineTime.Delta);
            if (process.IsDead() && _processes.Remove(process)) End(process);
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
