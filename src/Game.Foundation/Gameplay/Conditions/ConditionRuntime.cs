namespace Gameplay.Conditions;

/// <summary>
/// A live condition: answers at any moment, watches its sources and reports when it passes. Whoever has it made disposes it.
/// Many kinds check once while they are made, before anybody can listen: read <see cref="IsPassed"/> first.
/// </summary>
public abstract class ConditionRuntime(GameConditionConfig? config) : IDisposable
{
    int _triggeredTimesCount;
    bool _isDisposed;

    public event Action? ConditionPassed;

    /// <summary>After every check, passed or not, until the pass events are used up.</summary>
    public event Action? Checked;

    /// <summary>Not for every frame: reading may reset what a combined condition consists of.</summary>
    public abstract bool IsPassed { get; }

    public virtual float ProgressNormalized => 0;
    public virtual string ProgressText => "";

    public bool IsRiseReadyEventOnPass => BaseArgs.IsRiseReadyEventOnPass;
    public int RiseReadyEventOnPassThreshold => BaseArgs.RiseReadyOnPassThreshold;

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
        OnDispose();
        GC.SuppressFinalize(this);
    }

    protected void Ready() => ConditionPassed?.Invoke();
    protected void DoOnChecked() => Checked?.Invoke();

    protected virtual void AfterReset() { }

    /// <summary>Releases every subscription that the runtime has made.</summary>
    protected abstract void OnDispose();
}

/// <summary>Makes the live conditions of one kind.</summary>
public interface IConditionRuntimeFactory
{
    ConditionRuntime Create(GameConditionConfig config);
}

/// <summary>Base of the factories: each serves one class of configurations.</summary>
public abstract class ConditionRuntimeFactory<TConfig> : IConditionRuntimeFactory where TConfig : GameConditionConfig
{
    public ConditionRuntime Create(GameConditionConfig config) => config is TConfig own
        ? Make(own)
        : throw new ArgumentException($"Configuration must be of type {typeof(TConfig).Name}", nameof(config));

    protected abstract ConditionRuntime Make(TConfig config);

    /// <summary>For services that are bound after the factories.</summary>
    protected static T Need<T>(ILazy<T> service) =>
        service.Value ?? throw new InvalidOperationException($"A condition needs {typeof(T).Name} before it is there.");
}
