using System.Globalization;
using System.Numerics;
using Services.JsonSerialization;
using Services.Storage.Encryption;
using Services.Storage.Runtime;

namespace Services.Storage.LocalDatabase;

/// <summary>
/// Small values that belong to this device and not to the player's profile. Changes reach the disk with <see cref="Save"/>,
/// or when the game is paused or quits.
/// </summary>
public interface ILocalDatabaseService : IService
{
    event Action? Updated;

    void SetObject(string key, object value);
    BigInteger GetBigInteger(string fieldName, BigInteger defaultValue);
    T LoadParsed<T>(string key, T defaultValue);
    void SaveSerialized(string key, object data);
    long GetLong(string key, long rollbackValue);
    void SetLong(string key, long value);
    string GetString(string key, string rollbackValue);
    void SetString(string key, string value);
    int GetInt(string key, int rollbackValue);
    void SetInt(string key, int value);

    /// <summary>Adds to a whole number and returns the new value.</summary>
    int ChangeInt(string key, int delta);

    /// <summary>A missing key may be stored with the rollback value.</summary>
    bool GetBool(string key, bool rollbackValue);

    void SetBool(string key, bool value);
    bool HasKey(string key);
    void Save();
}

public sealed class SaveToFileLocalDatabaseService : Service, ILocalDatabaseService
{
    readonly IJsonParserService _jsonParserService;
    readonly IDataStorage<LocalDatabaseData> _storage;
    bool _isChanged;

    public SaveToFileLocalDatabaseService(IJsonParserService jsonParserService, IFileIOService fileIOService, ICustomDatabaseKeyProvider keyProvider,
        ServiceInitParams serviceInitParams, ILogsService logsService) : base(serviceInitParams, logsService)
    {
        _jsonParserService = jsonParserService;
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
            // Also without a change: the file may be gone.
            Save(isUrgent: true);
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
        catch (Exception error) when (error is FormatException or InvalidCastException or OverflowException)
        {
            LogsService.Warning($"{key} holds no whole number");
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

/// <summary>Values of any kind by key. Read back from the file, whole numbers are 64-bit ones.</summary>
public sealed class LocalDatabaseData : BaseData
{
    public Dictionary<string, object> Values { get; private set; } = [];

    public override bool IsEmpty => Values.Count == 0;

    /// <summary>The file is the only source, so there is nothing new in it.</summary>
    public override void ReplaceByNewData(BaseData data) { }

    public override Dictionary<string, object> GetAsRemote(IJsonParserService jsonConverter) => Values;

    public override IReadOnlyCollection<string> UpdateByRemote(
        IReadOnlyDictionary<string, string> data, IJsonParserService jsonConverter, ILogsService logsService) =>
        throw new NotSupportedException("These values never leave the device.");
}

public static class LocalDatabaseKeys
{
    public const string SESSION_NUMBER = "session_number";
}

/// <summary>Only keeps the database's place among the start-up handlers. The database itself is created before all of them.</summary>
public sealed class LocalDatabaseIniter(ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0() { }
}
