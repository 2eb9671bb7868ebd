using Core.Animations.State;
using Core.Coroutines;

namespace Core.Patterns.Processes;

/// <summary>
/// Work that a <see cref="ProcessManager"/> advances on each tick, until the process sets an end state. After a success, its children start.
/// </summary>
public abstract class Process(ILogsService logsService) : IDisposable
{
    readonly List<Process> _childs = [];
    ProcessState _state = ProcessState.UNINITIALIZED;

    public ProcessState GetState() => _state;

    /// <summary>How a process ends itself: the manager then runs the hooks.</summary>
    public void SetState(ProcessState state) => _state = state;

    public bool IsAlive() => _state is ProcessState.RUNNING or ProcessState.PAUSED;
    public bool IsDead() => _state is ProcessState.SUCCEED or ProcessState.FAILED or ProcessState.ABORTED;
    public bool IsRemoved() => _state == ProcessState.REMOVED;
    public bool IsPaused() => _state == ProcessState.PAUSED;

    // ---- children --------------------------------------------------------------------------

    public IReadOnlyList<Process> GetChilds() => _childs;

    public void AttachChild(Process process) => _childs.Add(process);

    public Process AttachAndReturnChild(Process process)
    {
        AttachChild(process);
        return process;
    }

    public Process AttachChildAndReturnThis(Process process)
    {
        AttachChild(process);
        return this;
    }

    /// <summary>Puts the process in the place of a child, which becomes a child of the process.</summary>
    public void InsertChildAt(Process process, int index)
    {
        process.AttachChild(_childs[index]);
        _childs[index] = process;
    }

    // ---- steps, taken by the manager -------------------------------------------------------

    public void Enter()
    {
        _state = ProcessState.RUNNING;
        LogStep();
        VOnEnter();
    }

    public void Update(float deltaSecs) => VOnUpdate(deltaSecs);

    public void Success()
    {
        LogStep();
        _state = ProcessState.SUCCEED;
        VOnSuccess();
        VOnExit();
    }

    public void Fail()
    {
        LogStep();
        _state = ProcessState.FAILED;
        VOnFail();
        VOnExit();
    }

    public void Pause()
    {
        _state = ProcessState.PAUSED;
        VOnPause();
    }

    public void UnPause()
    {
        _state = ProcessState.RUNNING;
        VOnUnPause();
    }

    /// <summary>Ends the children too.</summary>
    public void Abort()
    {
        _state = ProcessState.ABORTED;
        foreach (var child in _childs) child.Abort();
        VOnAbort();
        VOnExit();
    }

    public void Dispose()
    {
        OnDispose();
        GC.SuppressFinalize(this);
    }

    protected virtual void VOnEnter() { }
    protected virtual void VOnExit() { }
    protected virtual void VOnUpdate(float deltaSecs) { }
    protected virtual void VOnPause() { }
    protected virtual void VOnUnPause() { }
    protected virtual void VOnSuccess() { }
    protected virtual void VOnFail() { }
    protected virtual void VOnAbort() { }
    protected virtual void OnDispose() { }

    void LogStep() => logsService.Verbose($"[{GetType().Name}]");
}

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

public sealed class DelayProcess(float delay, ICoroutineService coroutineHandler, ILogsService logsService) : Process(logsService)
{
    protected override void VOnEnter() => coroutineHandler.DelayAction(() => SetState(ProcessState.SUCCEED), delay);
}

/// <summary>Waits for a signal.</summary>
public sealed class EventProcess(EventWrapper eventWrapper, ILogsService logsService) : Process(logsService)
{
    protected override void VOnEnter() => eventWrapper.Raised += OnRaised;
    protected override void VOnExit() => eventWrapper.Raised -= OnRaised;

    void OnRaised() => SetState(ProcessState.SUCCEED);
}

/// <summary>Pulls a trigger and waits until the state of the same name has been left.</summary>
public sealed class AnimationProcessExit(AnimatorProxy animatorWrapper, string stateExitToCheck, ILogsService logsService) : Process(logsService)
{
    protected override void VOnEnter()
    {
        animatorWrapper.AddOnStateExit(stateExitToCheck, OnStateExit);
        animatorWrapper.SetTrigger(stateExitToCheck);
    }

    protected override void VOnExit() => animatorWrapper.RemoveOnStateExit(stateExitToCheck, OnStateExit);

    void OnStateExit() => SetState(ProcessState.SUCCEED);
}

public sealed class SimpleImmediateProcess(Action? onSuccess, ILogsService logsService) : Process(logsService)
{
    protected override void VOnEnter() => SetState(ProcessState.SUCCEED);
    protected override void VOnSuccess() => onSuccess?.Invoke();
}

/// <summary>Runs processes one after the other. It can be attached to a manager like a single process.</summary>
public sealed class ProcessChain
{
    Process? _root, _tail;

    public void Add(Process process)
    {
        _root ??= process;
        _tail?.AttachChild(process);
        _tail = process;
    }

    public ProcessChain AddAndReturn(Process process)
    {
        Add(process);
        return this;
    }

    public static implicit operator Process(ProcessChain chain) => chain._root ?? throw new InvalidOperationException("The chain has no process yet.");
}
