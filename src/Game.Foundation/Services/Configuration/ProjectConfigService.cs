using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;
using Services.Configuration.Remote;
using Services.JsonSerialization;

namespace Services.Configuration;

/// <summary>All tunable game data by key: the defaults of each feature, overlaid by remote values.</summary>
public interface IProjectConfigService : IService, IABInfoProvider
{
    /// <summary>Whether there is a service for remote values. It may still be loading them.</summary>
    bool IsRemoteConfigInited { get; }

    /// <summary>Entries may have changed: read again what you use.</summary>
    event Action? Updated;

    /// <summary>False when the key has no value or an unreadable one. The result is the rollback value only when there is no value.</summary>
    bool TryGet<T>(string key, [MaybeNullWhen(false)] out T result, T? rollbackValue = default);

    /// <summary>The first table to name a key wins.</summary>
    void RegisterDefaultValues(IReadOnlyDictionary<string, object?> defaultValues);

    /// <summary>Warns of remote values that no feature reads, such as those with a misspelt key. Call it when all defaults are registered.</summary>
    void WarnOfUnknownNames();
}

/// <summary>A configuration that checks itself for mistakes which the reader can't see. A faulty one is ignored, and the default applies.</summary>
public interface ICheckedConfig
{
    /// <summary>Ends the sentence "The value of …".</summary>
    string? Fault { get; }
}

public interface IABInfoProvider
{
    string ActiveAbTestsInfo { get; }
}

public sealed partial class ProjectConfigService : Service, IProjectConfigService
{
    readonly IJsonParserService _jsonParserService;
    readonly IRemoteConfigClientService? _remoteConfigClientService;
    readonly Dictionary<string, object?> _defaults;
    readonly Dictionary<string, string> _remoteValues = [];
    readonly HashSet<(string Key, Type Type)> _unreadable = [];

    // All keys that were read. Configurations without a default are known only by these.
    readonly HashSet<string> _askedFor = [];

    // Not a plain event: a reader that fails must not keep the others from their new values.
    readonly EngineEvent _updated = new();

    public ProjectConfigService(
        IRemoteConfigClientService? remoteConfigClientService,
        ILogsService logsService,
        IJsonParserService jsonParserService,
        Dictionary<string, object?> defaultValues,
        ServiceInitParams? serviceInitParams) : base(serviceInitParams, logsService)
    {
        _remoteConfigClientService = remoteConfigClientService;
        _jsonParserService = jsonParserService;
        _defaults = defaultValues;
        remoteConfigClientService?.StateChanged += _ => Actualize();
        Actualize();
    }

    public event Action? Updated { add => _updated.AddListener(value!); remove => _updated.RemoveListener(value!); }

    public bool IsRemoteConfigInited => _remoteConfigClientService?.RemoteConfigHandler.ConfigData is not null;
    public string ActiveAbTestsInfo => _remoteConfigClientService?.ActiveABTestsInfo ?? "";

    public void RegisterDefaultValues(IReadOnlyDictionary<string, object?> defaultValues)
    {
        foreach (var (key, value) in defaultValues) _defaults.TryAdd(key, value);
    }

    /// <summary>Returns a default as the registered object itself, but a remote value as a new object each time.</summary>
    public bool TryGet<T>(string key, [MaybeNullWhen(false)] out T result, T? rollbackValue = default)
    {
        _askedFor.Add(key);
        if (_remoteValues.TryGetValue(key, out string? remote) && TryRead(key, remote, out result)) return true;
        if (_defaults.TryGetValue(key, out object? value) && value is not null) return TryRead(key, value, out result);
        result = remote is null ? rollbackValue : default;
        return false;
    }

    public void WarnOfUnknownNames()
    {
        // Not through the logs, which leave warnings out unless they are told otherwise.
        var known = _defaults.Keys.Concat(_askedFor).Select(WithoutNumber).ToHashSet();
        foreach (string key in _remoteValues.Keys.Where(key => !known.Contains(WithoutNumber(key))))
            EngineConsole.Warning($"No feature reads a configuration \"{key}\": it changes nothing.");

        // Of numbered configurations, such as those of levels, only some may have a default.
        static string WithoutNumber(string key) => Number.Replace(key, "");
    }

    protected override Task InitAsyncInternal()
    {
        Actualize();
        Ready();
        return Task.CompletedTask;
    }

    [GeneratedRegex(@"_\d+$")] private static partial Regex Number { get; }

    bool TryRead<T>(string key, object value, [MaybeNullWhen(false)] out T result)
    {
        if (value is T ready)
        {
            result = ready;
            return true;
        }
        result = default;
        // Readers ask again at every update, but one word in the log is enough.
        if (_unreadable.Contains((key, typeof(T)))) return false;
        string fault = $"can't be read as {typeof(T).Name}";
        try
        {
            if (_jsonParserService.TryDeserialize(value.ToString(), out result))
            {
                if (result is not ICheckedConfig { Fault: { } found }) return true;
                (fault, result) = (found, default);
            }
        }
        catch (ArgumentOutOfRangeException error)
        {
            fault = $"has a record of an unknown kind, {error.ActualValue}";
        }
        _unreadable.Add((key, typeof(T)));
        LogsService.Error($"The value of {key} {fault}: it is left out.");
        return false;
    }

    void Actualize()
    {
        LogsService.Info("Actualizing project config");
        foreach (var (key, value) in _remoteConfigClientService?.RemoteConfigHandler.ConfigData.AllConfigs() ?? new Dictionary<string, string>())
        {
            if (_remoteValues.GetValueOrDefault(key) == value) continue;
            _remoteValues[key] = value;
            _unreadable.RemoveWhere(entry => entry.Key == key);
        }
        _updated.Invoke();
    }
}

/// <summary>Configuration keys that belong to no feature; the key is the value's name.</summary>
public enum ProjectConfigKeyEnum
{
    AppConfig = 0,
    DebugConfig = 1,
    LogsConfig = 2,
    Economy_ProfileDefault = 3,
    Economy_GoConfig = 4,
    PlayerStatusConds = 5,
}

/// <param name="defaultValues">The client's own; features add theirs.</param>
public sealed class ProjectConfigInitHandler(
    IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams, Dictionary<string, object?> defaultValues) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var service = new ProjectConfigService(
            regs.Resolve<IRemoteConfigClientService>(), LogsService, regs.Need<IJsonParserService>(), defaultValues, serviceInitParams);
        regs.Bind<IProjectConfigService>(service);
        regs.Bind<IABInfoProvider>(service);
    }
}
