namespace Services.Configuration;

/// <summary>A typed view of one configuration that follows its updates.</summary>
public interface IConfigProxy<T>
{
    /// <summary>Null, or the default of a value type, as long as the key has never had a value.</summary>
    T Config { get; }

    /// <inheritdoc cref="IProjectConfigService.IsRemoteConfigInited"/>
    bool IsInited { get; }

    /// <summary>The value may have changed: read it again.</summary>
    event Action? Updated;

    T Reload();

    EventWrapper EventWrapper { get; }
}

/// <summary>Loads one configuration at once, keeps it, and loads it anew whenever the store has changed.</summary>
public sealed class KeyedConfigProxy<T> : IConfigProxy<T>
{
    readonly string _configKey;
    readonly IProjectConfigService _projectConfigService;
    T? _config;
    bool _isLoaded;

    public KeyedConfigProxy(string configKey, IProjectConfigService projectConfigService, EventWrapper? eventWrapper = null)
    {
        _configKey = configKey;
        _projectConfigService = projectConfigService;
        EventWrapper = eventWrapper ?? new();
        projectConfigService.Updated += () => Reload();
        Reload();
    }

    public event Action? Updated;

    public EventWrapper EventWrapper { get; }
    public bool IsInited => _projectConfigService.IsRemoteConfigInited;

    // Features may build their proxy before the default is registered, so an empty one asks again.
    public T Config => _isLoaded ? _config! : Reload();

    public T Reload()
    {
        if (!_projectConfigService.TryGet<T>(_configKey, out var config)) return _config!;
        _isLoaded = true;
        if (EqualityComparer<T>.Default.Equals(config, _config)) return _config!;
        _config = config;
        EventWrapper.Raise();
        Updated?.Invoke();
        return config;
    }
}
