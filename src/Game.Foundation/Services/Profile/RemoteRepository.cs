using System.Security.Cryptography;
using System.Text;
using Services.Authentication;
using Services.JsonSerialization;
using Services.Storage.LocalDatabase;
using Services.Storage.Runtime;

namespace Services.Profile;

/// <summary>The cloud copy. Only one save is sent at a time, and only the newest waits for its turn: an older one must not arrive last.</summary>
public sealed class RemoteRepository<T>(IRemoteProfileService? remoteProfileService, IJsonParserService jsonParserService,
    ICustomDatabaseKeyProvider customDatabaseKeyProvider, ILocalDatabaseService localDatabase, ILogsService logsService, IEventBus eventBus)
    : IRepository<T> where T : BaseData, new()
{
    /// <summary>
    /// Fingerprints of this device's last two saves to the cloud. If the cloud holds one of them, no other device has saved there since. The older
    /// one can come back when the last one is lost.
    /// </summary>
    const string LastSavedKey = "CLOUD_LAST_SAVED";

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
                if (!await remoteProfileService.SaveObjectsAsync(values)) continue;
                string before = localDatabase.GetString(LastSavedKey, "").Split('\n')[0];
                localDatabase.SetString(
                    LastSavedKey, $"{string.Join(' ', values.Select(entry => FingerprintOf(entry.Key, (string)entry.Value)))}\n{before}");
                localDatabase.Save();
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
        string own = localDatabase.GetString(LastSavedKey, "");
        var read = loaded.Where(entry => !_unreadKeys.Contains(entry.Key)).ToArray();
        return new(value, DataSourceEnum.Remote)
        {
            IsOwn = own == EarlierFingerprintOf(read) || read.Where(entry => !value.IsDamagedAt(entry.Key))
                .All(entry => own.Contains(FingerprintOf(entry.Key, entry.Value), StringComparison.Ordinal)),
        };
    }

    /// <summary>The cloud copy outlives a reset of this device.</summary>
    public void DeleteData() { }

    static string FingerprintOf(string key, string text) => FingerprintOf($"{key}\n{text}");

    /// <summary>One fingerprint of all entries together, as earlier versions stored it.</summary>
    static string EarlierFingerprintOf(IEnumerable<KeyValuePair<string, string>> entries) => FingerprintOf(
        string.Join('\n', entries.OrderBy(static entry => entry.Key, StringComparer.Ordinal).Select(static entry => $"({entry.Key}, {entry.Value})")));

    static string FingerprintOf(string text) => Convert.ToBase64String(SHA256.HashData(Encoding.UTF8.GetBytes(text)));
}
