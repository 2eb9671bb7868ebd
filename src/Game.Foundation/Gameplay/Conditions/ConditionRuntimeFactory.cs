namespace Gameplay.Conditions;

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
