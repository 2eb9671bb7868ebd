namespace Core.Patterns.StateMachines;

/// <summary>A state with nothing to do: descendants override what they need. One that fails on the way in or out still lets the change end.</summary>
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
