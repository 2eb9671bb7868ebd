using Services.Configuration;

namespace Gameplay.Conditions;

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
        var name = CurrentConfigName;
        if (!_proxies.TryGetValue(name, out var proxy)) _proxies[name] = proxy = new KeyedConfigProxy<T>(name, projectConfigService);
        return proxy;
    }
}
