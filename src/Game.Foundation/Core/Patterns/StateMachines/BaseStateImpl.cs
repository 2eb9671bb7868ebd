namespace Core.Patterns.StateMachines;

public interface IState : IDisposable
{
    Task EnterStateAcync(StateChangeArgs? args);

    /// <summary>The change goes on when the state calls <paramref name="onExitComplete"/>.</summary>
    void ExitState(StateChangeArgs? args, Action onExitComplete);

    // Of these, only Update and FixedUpdate are called, both once a frame.
    void Update(TimeInfo timeInfo);
    void LateUpdate();
    void FixedUpdate();
    void TriggerEnter(BoxCollider collider);
    void TriggerStay(BoxCollider collider);
}

/// <summary>Base of the states; subclasses override what they need. Even if entering or leaving a state fails, the change comes to its end.</summary>
public abstract class BaseStateImpl : IState
{
    public async Task EnterStateAcync(StateChangeArgs? args)
    {
        try { await OnEnterStateAsync(args); }
        finally { args?.Completed(); }
    }

    public void ExitState(StateChangeArgs? args, Action onExitComplete) => ExitAsync(args, new OneTimeCallback(onExitComplete)).Forget();

    async Task ExitAsync(StateChangeArgs? args, OneTimeCallback exitComplete)
    {
        try { await OnExitStateAsync(args, () => exitComplete.Invoke()); }
        catch
        {
            exitComplete.Invoke();
            throw;
        }
    }

    public void Update(TimeInfo timeInfo) => OnUpdate(timeInfo);
    public void LateUpdate() => OnLateUdpate();
    public void FixedUpdate() => OnFixedUdpate();
    public void TriggerEnter(BoxCollider collider) => OnTriggerEnter();
    public void TriggerStay(BoxCollider collider) => OnTriggerStay();
    public void SendMessage(params object[] args) => OnSendMessage(args);
    public void Dispose() => OnDispose();

    protected virtual void OnSendMessage(object[] args) { }
    protected virtual Task OnEnterStateAsync(StateChangeArgs? args) => Task.CompletedTask;

    /// <summary>The change waits until <paramref name="onExitComplete"/> is called, which may be long after the task has ended.</summary>
    protected virtual Task OnExitStateAsync(StateChangeArgs? args, Action onExitComplete)
    {
        onExitComplete();
        return Task.CompletedTask;
    }

    protected virtual void OnUpdate(TimeInfo timeInfo) { }
    protected virtual void OnLateUdpate() { }
    protected virtual void OnFixedUdpate() { }
    protected virtual void OnTriggerEnter() { }
    protected virtual void OnTriggerStay() { }
    protected virtual void OnDispose() { }
}

/// <summary>Travels through one change: the old state's exit, the transition, the new state's entry. Features derive from it to carry data.</summary>
public class StateChangeArgs(Action? onCompleted = null)
{
    public void Completed() => onCompleted?.Invoke();
}

public class StateEnterArgs : StateChangeArgs;

public class StateExitArgs : StateChangeArgs;
