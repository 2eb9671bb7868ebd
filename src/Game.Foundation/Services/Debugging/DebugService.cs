using Services.Configuration;
using Services.Database.LocalResources;
using Services.JsonSerialization;
using Services.Storage.LocalDatabase;
using Services.UserInfo;

namespace Services.Debugging.RuntimeDebugs;

/// <summary>Where every feature leaves its debug panel, and a small store of flags that outlives the player's profile.</summary>
public interface IDebugService : IService
{
    /// <summary>While this is off, every flag reads as its fall-back value.</summary>
    bool IsDebugStorageOn { get; set; }

    /// <summary>Null while the console is off.</summary>
    IDebugConsole? Console { get; }

    void SetConsoleFactory(IDebugConsoleFactory factory);

    /// <summary>Brings the console in line with the configuration.</summary>
    void Actualize();

    /// <summary>The first panel of a class wins.</summary>
    void AddDebugPanel(IDebugPanelConfigurer? configurer);

    bool GetBool(string key, bool rollbackValue);
    void SetBool(string key, bool value);
}

/// <param name="debugDatabase">Keeps the flags, apart from the player's data, so that a new profile leaves them alone.</param>
public sealed class DebugService(
    IConfigProxy<DebugConfig> config, ILocalDatabaseService debugDatabase, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IDebugService
{
    const string StorageSwitchKey = "IsDebugStorageOn";

    readonly List<IDebugPanelConfigurer> _debugPanelConfigurers = [];
    readonly HashSet<IDebugPanelConfigurer> _activePanels = [];
    IDebugConsoleFactory? _debugConsoleFactory;

    public IDebugConsole? Console { get; private set; }

    public bool IsDebugStorageOn
    {
        get => debugDatabase.GetBool(StorageSwitchKey, false);
        set
        {
            debugDatabase.SetBool(StorageSwitchKey, value);
            debugDatabase.Save();
        }
    }

    public void SetConsoleFactory(IDebugConsoleFactory factory)
    {
        if (_debugConsoleFactory is null) config.Updated += Actualize;
        _debugConsoleFactory = factory;
        Actualize();
    }

    public void Actualize()
    {
        if (config.Config is not { IsConsoleOn: true })
        {
            Console?.Dispose();
            Console = null;
            _activePanels.Clear();
            return;
        }
        Console ??= _debugConsoleFactory?.Create(this);
        if (Console is not { } console) return;
        foreach (var configurer in _debugPanelConfigurers.ToArray())
            if (_activePanels.Add(configurer)) AddPanel(configurer, console);
    }

    public void AddDebugPanel(IDebugPanelConfigurer? configurer)
    {
        if (configurer is null || _debugPanelConfigurers.Exists(known => known.GetType() == configurer.GetType())) return;
        _debugPanelConfigurers.Add(configurer);
        Actualize();
    }

    public bool GetBool(string key, bool rollbackValue) => IsDebugStorageOn ? debugDatabase.GetBool(GetDebugKey(key), rollbackValue) : rollbackValue;

    public void SetBool(string key, bool value)
    {
        debugDatabase.SetBool(GetDebugKey(key), value);
        debugDatabase.Save();
    }

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }

    void AddPanel(IDebugPanelConfigurer configurer, IDebugConsole console)
    {
        try
        {
            configurer.AddPanel(console);
        }
        catch (Exception error)
        {
            LogsService.Exception($"The debug panel {configurer.Key} is broken.", error);
        }
    }

    static string GetDebugKey(string key) => $"debug_{key}".ToLowerInvariant();
}

public sealed class DebugConfig
{
    public bool IsConsoleOn { get; init; }
}

public sealed class DebugsInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var config = regs.Config<DebugConfig>(ProjectConfigKeyEnum.DebugConfig);
        var flags = new PreferencesLocalDatabaseService(regs.Need<IJsonParserService>(), null, LogsService);
        var service = new DebugService(config, flags, serviceInitParams, LogsService);
        regs.Bind<IDebugService>(service);
        service.AddDebugPanel(new DebugPanelConfigurer_Global(regs.Need<IUserInfoService>(), regs.Need<IEventBus>()));
        service.AddDebugPanel(new DebugPanelConfigurer_Events(regs.Need<IEventBus>()));
        service.SetConsoleFactory(new DebugConsoleFactory(regs.Need<ILocalResourcesService>()));
    }

    protected override void DoInstallStep1() => regs.Need<IDebugService>().Actualize();
}
