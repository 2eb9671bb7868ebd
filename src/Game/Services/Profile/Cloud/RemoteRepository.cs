using Services.Authentication;
using Services.JsonSerialization;
using Services.Storage.Runtime;
using Services.Storage.Runtime.Repository;

namespace Services.Profile.Cloud;

/// <summary>The cloud copy. One save is on its way at a time, and of those that wait the newest follows: an older one must not arrive last.</summary>
public sealed class RemoteRepository<T>(IRemoteProfileService? remoteProfileService, IJsonParserService jsonParserService,
    ICustomDatabaseKeyProvider customDatabaseKeyProvider, ILogsService logsService, IEventBus eventBus) : IRepository<T> where T : BaseData, new()
{
    IReadOnlyCollection<string> _unreadKeys = [];
    Dictionary<string, object>? _waiting;
    bool _isSaving;

    public void SaveData(T value, ProfileSaveParams args)
    {
        if (remoteProfileService is { IsReady: true }) SaveDataAsync(value, args).Forget();
        else if (args.IsTryToReconnect)
        {
            logsService.Verbose("Try to reconnect");
            eventBus.Fire(new AuthGameEvents.TryReconnectEvent());
        }
    }

    public async Task SaveDataAsync(T value, ProfileSaveParams args)
    {
        _waiting = value.GetAsRemote(jsonParserService);
        foreach (string key in _unreadKeys) _waiting.Remove(key);
        if (_isSaving || remoteProfileService is null) return;
        _isSaving = true;
        try
        {
            while (_waiting is { } values)
            {
                _waiting = null;
                await remoteProfileService.SaveObjectsAsync(values);
            }
        }
        finally { _isSaving = false; }
    }

    public async Task<DataResponse<T>> LoadAsync()
    {
        if (remoteProfileService is null) return new(null, DataSourceEnum.Remote);
        var loaded = await remoteProfileService.LoadValuesAsync(customDatabaseKeyProvider.GetCustomDatabaseKeys());
        if (loaded is null) return new(null, DataSourceEnum.Remote);
        var value = new T();
        _unreadKeys = value.UpdateByRemote(loaded, jsonParserService, logsService);
        return new(value, DataSourceEnum.Remote);
    }

    /// <summary>The cloud copy outlives a reset of this device.</summary>
    public void DeleteData() { }
}
