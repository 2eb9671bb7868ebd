using System.Text;
using Services.JsonSerialization;
using Services.Storage.Encryption;

namespace Services.Storage.Runtime;

/// <summary>One place where a copy of the data lies.</summary>
public interface IRepository<T> where T : BaseData
{
    void SaveData(T value, ProfileSaveParams args);
    Task SaveDataAsync(T value, ProfileSaveParams args);

    /// <summary>The answer has no data if the place can't be reached, and an empty object if nothing is stored there.</summary>
    Task<DataResponse<T>> LoadAsync();

    void DeleteData();
}

/// <summary>A repository on this device: it can answer at once, for reads before the start-up has ended.</summary>
public interface ISynchronousRepository<T> : IRepository<T> where T : BaseData
{
    DataResponse<T> Load();
}

/// <summary>One object in one file: JSON text, encrypted or plain. A damaged file is set aside, and the previous copy is read instead.</summary>
public sealed class LocalRepository<T> : ISynchronousRepository<T> where T : BaseData, new()
{
    readonly IFileIOService _fileIOService;
    readonly IJsonParserService _jsonParserService;
    readonly IEncryptionService _encryptionService;
    readonly ICustomDatabaseKeyProvider? _customDatabaseKeyProvider;
    readonly ILogsService _logsService;
    readonly Func<bool>? _isEncryptionEnabledGetter;
    readonly string _encryptionKey;

    public LocalRepository(IFileIOService fileIOService, IJsonParserService jsonParserService, IEncryptionService encryptionService,
        IEncryptionKeyService encryptionKeyService, ICustomDatabaseKeyProvider? customDatabaseKeyProvider, ILogsService logsService,
        Func<bool>? isEncryptionEnabledGetter)
    {
        ArgumentNullException.ThrowIfNull(fileIOService);
        ArgumentNullException.ThrowIfNull(jsonParserService);
        ArgumentNullException.ThrowIfNull(encryptionService);
        ArgumentNullException.ThrowIfNull(encryptionKeyService);
        (_fileIOService, _jsonParserService, _encryptionService) = (fileIOService, jsonParserService, encryptionService);
        (_customDatabaseKeyProvider, _logsService, _isEncryptionEnabledGetter) = (customDatabaseKeyProvider, logsService, isEncryptionEnabledGetter);
        _encryptionKey = encryptionKeyService.GetEncryptionKey();
    }

    string FileName => (_customDatabaseKeyProvider?.GetCustomDatabaseKey() ?? typeof(T).Name) + ".dat";

    /// <summary>Makes the text now, but encrypts and writes it on another thread. Only an urgent request waits for that.</summary>
    public void SaveData(T value, ProfileSaveParams args)
    {
        _fileIOService.SaveSoon(FileName, MakeContent(value));
        if (args.IsUrgent && _fileIOService.Flush())
            _logsService.Verbose($"Data saved successfully {(_isEncryptionEnabledGetter?.Invoke() == true ? "with" : "without")} encryption");
    }

    public async Task SaveDataAsync(T value, ProfileSaveParams args) => await _fileIOService.SaveAsync(FileName, await Task.Run(MakeContent(value)));

    public Task<DataResponse<T>> LoadAsync() => Task.FromResult(Load());

    public DataResponse<T> Load()
    {
        string name = FileName;
        while (_fileIOService.TryLoad(name, out byte[]? bytes))
        {
            _logsService.Verbose($"Loaded bytes: {bytes.Length}");
            if (TryRead(bytes) is { } value)
            {
                _logsService.Verbose($"Successfully deserialized data: {LoggedText.Of(value)}");
                return new(value, DataSourceEnum.Local);
            }
            _logsService.Error($"{name} is damaged or not ours. It is set aside, and the copy before it is used if there is one.");
            _fileIOService.SetAside(name);
        }
        _logsService.Verbose("No data file found");
        return new(new(), DataSourceEnum.New);
    }

    public void DeleteData()
    {
        try
        {
            _fileIOService.Delete(FileName);
            _logsService.Verbose("Data deleted successfully");
        }
        catch (Exception error)
        {
            _logsService.Exception($"Failed to delete data: {error.Message}", error);
        }
    }

    Func<byte[]> MakeContent(T value)
    {
        string plainText = _jsonParserService.Serialize(value);
        if (plainText.Length == 0)
            return static () => throw new InvalidDataException($"{typeof(T).Name} could not be written as JSON, and the file keeps what it has.");
        return _isEncryptionEnabledGetter?.Invoke() == true
            ? () => _encryptionService.Encrypt(plainText, _encryptionKey)
            : () => Encoding.UTF8.GetBytes(plainText);
    }

    T? TryRead(byte[] bytes)
    {
        try
        {
            if (Parse(bytes, out bool isEncrypted) is not { } value)
            {
                _logsService.Error("Failed to deserialize data");
                return null;
            }
            if (value.IsDamaged) Mend(value);
            if (!isEncrypted && _isEncryptionEnabledGetter?.Invoke() == true)
            {
                SaveData(value, new("", SaveLocal: true, SaveRemote: false, IsTryToReconnect: false));
                _logsService.Info("Converted raw JSON to current format based on encryption setting");
            }
            return value;
        }
        catch (Exception error)
        {
            _logsService.Exception($"Failed to load data: {error.Message}", error);
            return null;
        }
    }

    T? Parse(byte[] bytes, out bool isEncrypted)
    {
        isEncrypted = _encryptionService.IsDataEncrypted(bytes);
        string text = isEncrypted ? _encryptionService.Decrypt(bytes, _encryptionKey) : Encoding.UTF8.GetString(bytes);
        _logsService.Verbose(isEncrypted ? "Data detected as encrypted and decrypted successfully" : "Data detected as raw JSON");
        return _jsonParserService.TryDeserialize<T>(text, out var value) && !IsForeign(value, text) ? value : null;
    }

    void Mend(T value)
    {
        try
        {
            if (_fileIOService.LoadPrevious(FileName) is { } bytes && Parse(bytes, out _) is { } before) value.Mend(before, _jsonParserService);
        }
        catch (Exception error)
        {
            _logsService.Exception($"The copy before can't help: {error.Message}", error);
        }
    }

    /// <summary>Any JSON object can be read as an empty value. If the text holds more than that, it belongs to something else.</summary>
    bool IsForeign(T value, string text) => value.IsEmpty && _jsonParserService.Serialize(value) != text.Trim();
}
