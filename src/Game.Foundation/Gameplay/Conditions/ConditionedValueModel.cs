using Services.Configuration;

namespace Gameplay.Conditions;

/// <summary>One alternative. The heaviest that passes is chosen; without a condition it always passes.</summary>
public sealed record ConditionedValue<T>(
    T Value,
    int Weight,
    GameConditionConfig? Condition = null);

/// <summary>Values to choose from by conditions.</summary>
public sealed record ConditionedValuesConfig<T>(
    T RollbackValue,
    ConditionedValue<T>[] ConfigValues)
{
    public ConditionedValue<T>[] ConfigValues { get; init; } = [.. (ConfigValues ?? []).OfType<ConditionedValue<T>>()];
}

/// <summary>Configuration keys to choose from by conditions.</summary>
public sealed record ConditionedConfig(
    string RollbackConfigName,
    ConditionedValue<string>[] ConfigNames)
{
    public ConditionedValue<string>[] ConfigNames { get; init; } = [.. (ConfigNames ?? []).OfType<ConditionedValue<string>>()];
}

/// <summary>
/// The value of the heaviest alternative whose condition passes; the earlier one among equals. Even when its condition no longer passes, it stays
/// the choice until another one passes. The rollback value is used while there is no choice.
/// </summary>
public sealed class ConditionedValueModel<T>
{
    readonly Func<ConditionedValue<T>[]> _alternativesGetter;
    readonly T _rollbackValue;
    readonly IGameConditionsService _conditionsService;
    readonly List<RuntimeConditionInfo> _alternatives = [];
    RuntimeConditionInfo? _current;

    public ConditionedValueModel(
        Func<ConditionedValue<T>[]> alternativesGetter, T rollbackValue, EventWrapper eventWrapper, IGameConditionsService conditionsService)
    {
        _alternativesGetter = alternativesGetter;
        _rollbackValue = rollbackValue;
        _conditionsService = conditionsService;
        eventWrapper.Raised += Rebuild;
        Rebuild();
    }

    public event Action? ValueChanged;

    public T CurrentValue
    {
        get
        {
            Check();
            return ChosenValue;
        }
    }

    T ChosenValue => _current is null ? _rollbackValue : _current.Value;

    void Rebuild()
    {
        var previousValue = ChosenValue;
        foreach (var alternative in _alternatives)
        {
            alternative.Runtime.ConditionPassed -= Check;
            alternative.Runtime.Dispose();
        }
        _alternatives.Clear();

        foreach (var alternative in _alternativesGetter() ?? []) Add(alternative);

        _current = FindBest();
        if (!EqualityComparer<T>.Default.Equals(previousValue, ChosenValue)) ValueChanged?.Invoke();
    }

    void Add(ConditionedValue<T> alternative)
    {
        ConditionRuntime runtime;
        try
        {
            runtime = _conditionsService.CreateConditionModel(alternative.Condition);
        }
        catch (Exception error)
        {
            EngineConsole.Error($"An alternative is left out, its condition can't be made: {alternative.Condition}", error);
            return;
        }
        runtime.ConditionPassed += Check;
        _alternatives.Add(new(alternative.Value, alternative.Weight, runtime));
    }

    void Check()
    {
        var best = FindBest();
        if (best is null || best == _current) return;
        _current = best;
        ValueChanged?.Invoke();
    }

    RuntimeConditionInfo? FindBest()
    {
        RuntimeConditionInfo? best = null;
        foreach (var alternative in _alternatives)
        {
            // Asks the lighter ones too: reading a combined condition that passes resets its parts.
            if (alternative.Runtime.IsPassed && (best is null || alternative.Weight > best.Weight)) best = alternative;
        }
        return best;
    }

    sealed class RuntimeConditionInfo(T value, int weight, ConditionRuntime runtime)
    {
        public T Value => value;
        public int Weight => weight;
        public ConditionRuntime Runtime => runtime;
    }
}

/// <summary>The configuration whose key is chosen by conditions.</summary>
public sealed class ConditionedConfigModel<T>(
    Func<ConditionedValue<string>[]> alternativesGetter,
    EventWrapper eventWrapper,
    string rollbackConfigName,
    IGameConditionsService conditionsService,
    IProjectConfigService projectConfigService)
{
    readonly ConditionedValueModel<string> _configName = new(alternativesGetter, rollbackConfigName, eventWrapper, conditionsService);
    readonly Dictionary<string, IConfigProxy<T>> _proxies = [];

    public event Action? CurrentConfigChanged
    {
        add => _configName.ValueChanged += value;
        remove => _configName.ValueChanged -= value;
    }

    public string CurrentConfigName => _configName.CurrentValue;

    public IConfigProxy<T> GetConfig()
    {
        string name = CurrentConfigName;
        if (!_proxies.TryGetValue(name, out var proxy)) _proxies[name] = proxy = new KeyedConfigProxy<T>(name, projectConfigService);
        return proxy;
    }
}
