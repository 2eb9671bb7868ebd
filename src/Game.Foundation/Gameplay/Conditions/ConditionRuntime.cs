namespace Gameplay.Conditions;

/// <summary>
/// A live condition: it can be asked at any moment, watches what it depends on and reports when it passes. Its creator must dispose it.
/// Many kinds check once during their creation, before anybody can subscribe: read <see cref="IsPassed"/> first.
/// </summary>
/// <param name="logs">If given, every answer is logged.</param>
public abstract class ConditionRuntime(GameConditionConfig? config, ILogsService? logs = null) : IDisposable
{
    readonly Subscriptions _watched = new();
    int _triggeredTimesCount;
    bool _isDisposed;

    public event Action? ConditionPassed;

    /// <summary>Raised after every check, except for passing ones beyond <see cref="RiseReadyEventOnPassThreshold"/>.</summary>
    public event Action? Checked;

    /// <summary>Don't read it in every frame: reading a combined condition may reset its parts.</summary>
    public virtual bool IsPassed
    {
        get
        {
            bool isPassed = Evaluate();
            Logs?.Verbose($"[{ResultName} = {isPassed}]");
            return isPassed;
        }
    }

    public virtual float ProgressNormalized => 0;
    public virtual string ProgressText => "";

    public bool IsRiseReadyEventOnPass => BaseArgs.IsRiseReadyEventOnPass;
    public int RiseReadyEventOnPassThreshold => BaseArgs.RiseReadyOnPassThreshold;

    protected ILogsService? Logs { get; } = logs;

    /// <summary>The answer's name in the log.</summary>
    protected virtual string ResultName => "isPassed";

    BaseConditionParams BaseArgs => config?.BaseArgs ?? BaseConditionParams.Default;

    public void CheckIfReady()
    {
        if (IsPassed)
        {
            if (RiseReadyEventOnPassThreshold >= 0 && _triggeredTimesCount > RiseReadyEventOnPassThreshold) return;
            if (IsRiseReadyEventOnPass) Ready();
            _triggeredTimesCount++;
        }
        DoOnChecked();
    }

    public void TryReset() => AfterReset();

    /// <summary>The configuration behind this condition, or behind a part of it, if it is of that kind.</summary>
    public virtual T? GetCondition<T>() where T : GameConditionConfig => config as T;

    public string GetReport() => config?.ToString() ?? "";

    public void Dispose()
    {
        if (_isDisposed) return;
        _isDisposed = true;
        _watched.Dispose();
        OnDispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Called once by the factory. Subscribes to everything that makes the condition check again.</summary>
    protected internal virtual void OnStart() { }

    /// <summary>The answer of this moment.</summary>
    protected virtual bool Evaluate() => true;

    /// <summary>Checks again at each such event, or calls <paramref name="happened"/> instead.</summary>
    protected void Watch<TEvent>(IEventBus eventBus, Action<TEvent>? happened = null) where TEvent : GameEvent =>
        _watched.Add(eventBus, happened ?? (_ => CheckIfReady()));

    /// <inheritdoc cref="Subscriptions.Add{THandler}(Action{THandler}, Action{THandler}, THandler)"/>
    protected void Watch<THandler>(Action<THandler> subscribe, Action<THandler> unsubscribe, THandler handler) where THandler : Delegate =>
        _watched.Add(subscribe, unsubscribe, handler);

    protected void Ready() => ConditionPassed?.Invoke();
    protected void DoOnChecked() => Checked?.Invoke();

    protected virtual void AfterReset() { }

    /// <summary>Releases everything except the subscriptions made with <c>Watch</c>.</summary>
    protected virtual void OnDispose() { }
}

/// <summary>Makes the live conditions of one kind.</summary>
public interface IConditionRuntimeFactory
{
    ConditionRuntime Create(GameConditionConfig config);
}

/// <summary>Base of the factories: each serves one class of configurations.</summary>
public abstract class ConditionRuntimeFactory<TConfig>(Func<TConfig, ConditionRuntime>? make = null) : IConditionRuntimeFactory
    where TConfig : GameConditionConfig
{
    public ConditionRuntime Create(GameConditionConfig config)
    {
        if (config is not TConfig own) throw new ArgumentException($"Configuration must be of type {typeof(TConfig).Name}", nameof(config));
        var made = Make(own);
        made.OnStart();
        return made;
    }

    protected virtual ConditionRuntime Make(TConfig config) => make!(config);

    /// <summary>For services that are bound after the factories.</summary>
    protected static T Need<T>(ILazy<T> service) =>
        service.Value ?? throw new InvalidOperationException($"A condition needs {typeof(T).Name} before it is there.");
}
