using Infrastructure.EngineBAAS;
using Services.Authentication;
using Services.Configuration;
using Services.Connectivity;
using Services.JsonSerialization;

namespace Services.Profile;

/// <summary>The signed-in player's profile in the cloud: one text for each component.</summary>
public interface IRemoteProfileService : IService
{
    /// <summary>Stores all values. False when this is switched off, there is no connection or nobody is signed in.</summary>
    Task<bool> SaveObjectsAsync(IReadOnlyDictionary<string, object> values);

    /// <summary>The values that are stored under these names. Null when there is no connection or nobody is signed in.</summary>
    Task<IReadOnlyDictionary<string, string>?> LoadValuesAsync(string[]? paramNames);
}

public sealed class EngineCloudRemoteProfileService(IConfigProxy<RemoteProfileConfig> config, ICloudSave cloudSave, IConnectivityService connectivityService,
    IAuthService authService, ServiceInitParams serviceInitArgs, ILogsService logsService) : Service(serviceInitArgs, logsService), IRemoteProfileService
{
    static readonly Dictionary<string, string> Nothing = [];

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }

    public async Task<bool> SaveObjectsAsync(IReadOnlyDictionary<string, object> values)
    {
        if (!config.Config.IsRemoteSaveOn)
        {
            LogsService.Warning("Saving to the cloud is switched off");
            return false;
        }
        if (!IsReachable("[_userInfoService is not authed]")) return false;
        try
        {
            await cloudSave.SaveAsync(values.ToDictionary(entry => entry.Key, entry => (string)entry.Value));
            LogsService.Verbose($"Successfully saved {string.Concat(values.Select(entry => $"{entry.Key}:{LoggedText.Of(entry.Value)}  |  "))}");
            return true;
        }
        catch (CloudException error)
        {
            LogsService.Exception($"{error.GetType().Name}: {error.Message}", error);
            throw;
        }
    }

    public async Task<IReadOnlyDictionary<string, string>?> LoadValuesAsync(string[]? paramNames)
    {
        if (!config.Config.IsRemoteLoadOn)
        {
            LogsService.Warning("Loading from the cloud is switched off");
            return Nothing;
        }
        if (paramNames is null or [])
        {
            LogsService.Warning("[paramNames is empty]");
            return Nothing;
        }
        if (!IsReachable($"[{nameof(authService.IsAuthorized)} = {false}]")) return null;

        var existingKeys = await cloudSave.ListKeysAsync();
        LogsService.Verbose($"[existingKeys = {string.Join("  |  ", existingKeys)}]");
        string[] keys = [.. existingKeys.Intersect(paramNames)];
        if (keys.Length == 0)
        {
            LogsService.Warning("There are no keys to load!");
            return Nothing;
        }
        var values = await cloudSave.LoadAsync(keys);
        foreach (var (key, text) in values) LogsService.Verbose($"{key}:{LoggedText.Of(text)}");
        return values;
    }

    bool IsReachable(string notSignedIn)
    {
        if (!connectivityService.IsConnected) LogsService.Warning($"[{nameof(connectivityService.IsConnected)} = {false}]");
        else if (!authService.IsAuthorized) LogsService.Warning(notSignedIn);
        else return true;
        return false;
    }
}

public enum RemoteProfileProjectConfigKeyEnum { RemoteProfileConfig = 0 }

public sealed class RemoteProfileConfig(bool isRemoteSaveOn, bool isRemoteLoadOn)
{
    public RemoteProfileConfig() : this(true, true) { }

    public bool IsRemoteSaveOn { get; } = isRemoteSaveOn;
    public bool IsRemoteLoadOn { get; } = isRemoteLoadOn;
}

public static class RemoteProfileConsts
{
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS => new Dictionary<string, object?>
    {
        [nameof(RemoteProfileProjectConfigKeyEnum.RemoteProfileConfig)] = new RemoteProfileConfig(),
    };
}

public sealed class EngineRemoteProfileInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(RemoteProfileConsts.DEFAULT_CONFIGS);
        regs.Bind<IRemoteProfileService>(new EngineCloudRemoteProfileService(
            regs.Config<RemoteProfileConfig>(RemoteProfileProjectConfigKeyEnum.RemoteProfileConfig),
            regs.Need<ICloudBackend>().Save, regs.Need<IConnectivityService>(), regs.Need<IAuthService>(), serviceInitArgs, LogsService));
    }
}
