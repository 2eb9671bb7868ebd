using System.Globalization;
using System.Numerics;
using Services.JsonSerialization;
using Services.Storage.Encryption;
using Services.Storage.Runtime;
using Services.Storage.Runtime.Repository;

namespace Services.Storage.LocalDatabase;

public sealed class SaveToFileLocalDatabaseService : Service, ILocalDatabaseService
{
    readonly IJsonParserService _jsonParserService;
    readonly ILogsService _logsService;
    readonly IDataStorage<LocalDatabaseData> _storage;
    bool _isChanged;

    public SaveToFileLocalDatabaseService(IJsonParserService jsonParserService, IFileIOService fileIOService, ICustomDatabaseKeyProvider keyProvider,
        ServiceInitParams serviceInitParams, ILogsService logsService) : base(serviceInitParams, logsService)
    {
        (_jsonParserService, _logsService) = (jsonParserService, logsService);
        _storage = new StorageBuilder<LocalDatabaseData>(logsService)
            .WithLocalRepository(new LocalRepository<LocalDatabaseData>(fileIOService, jsonParserService, new PreDerivedKeyAesEncryptionService(),
                new ConstantEncryptionKeyService(), keyProvider, logsService, static () => true))
            .Build();

        var lifecycle = serviceInitParams.EngineLifecycle;
        lifecycle.AppPaused += isPaused =>
        {
            if (isPaused) SaveChanges();
        };
        lifecycle.AppQuit += () =>
        {
            SaveChanges();
            // Others may still change something while they end: one more frame follows.
            lifecycle.FrameTick2 += _ => SaveChanges();
        };
    }

    public event Action? Updated;

    Dictionary<string, object> Values => _storage.Data.Values;

    protected override async Task InitAsyncInternal()
    {
        await _storage.Sync();
        Ready();
    }

    public void SetObject(string key, object value)
    {
        Store(key, value);
        Updated?.Invoke();
    }

    public BigInteger GetBigInteger(string fieldName, BigInteger defaultValue) => Get(fieldName, defaultValue);

    public T LoadParsed<T>(string key, T defaultValue) =>
        Values.TryGetValue(key, out object? value) && _jsonParserService.TryDeserialize<T>(value?.ToString(), out var parsed) ? parsed : defaultValue;

    public void SaveSerialized(string key, object data) => SetObject(key, _jsonParserService.Serialize(data));
    public long GetLong(string key, long rollbackValue) => Get(key, rollbackValue);
    public void SetLong(string key, long value) => SetObject(key, value);
    public string GetString(string key, string rollbackValue) => Get(key, rollbackValue);
    public void SetString(string key, string value) => SetObject(key, value);

    public int GetInt(string key, int rollbackValue)
    {
        if (!Values.TryGetValue(key, out object? value)) return rollbackValue;
        try { return Convert.ToInt32(value, CultureInfo.InvariantCulture); }
        catch (Exception e) when (e is FormatException or InvalidCastException or OverflowException)
        {
            _logsService.Warning($"{key} holds no whole number");
            return rollbackValue;
        }
    }

    public void SetInt(string key, int value) => SetObject(key, value);

    public int ChangeInt(string key, int delta)
    {
        if (Values.GetValueOrDefault(key) is not (int or long))
        {
            Store(key, delta);
            return delta;
        }
        int changed = unchecked(GetInt(key, 0) + delta);
        SetInt(key, changed);
        return changed;
    }

    public bool GetBool(string key, bool rollbackValue)
    {
        if (Values.GetValueOrDefault(key) is bool value) return value;
        Store(key, rollbackValue);
        return rollbackValue;
    }

    public void SetBool(string key, bool value) => SetObject(key, value);
    public bool HasKey(string key) => Values.ContainsKey(key);

    public void Save() => Save(isUrgent: false);

    T Get<T>(string key, T rollbackValue) => Values.GetValueOrDefault(key) is T value ? value : rollbackValue;

    void Store(string key, object value)
    {
        Values[key] = value;
        _isChanged = true;
    }

    void SaveChanges()
    {
        if (_isChanged) Save(isUrgent: true);
    }

    void Save(bool isUrgent)
    {
        _storage.Save(new("", SaveLocal: true, SaveRemote: false, IsTryToReconnect: false) { IsUrgent = isUrgent });
        _isChanged = false;
    }
}
