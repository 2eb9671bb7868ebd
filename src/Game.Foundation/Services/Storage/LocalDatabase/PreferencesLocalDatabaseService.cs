using System.Globalization;
using System.Numerics;
using Services.JsonSerialization;

namespace Services.Storage.LocalDatabase;

/// <summary>A local database in the engine's preferences. It holds the debug flags, and is ready at once.</summary>
public sealed class PreferencesLocalDatabaseService(IJsonParserService jsonParserService, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), ILocalDatabaseService
{
    /// <summary>Never raised here.</summary>
    public event Action? Updated { add { } remove { } }

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }

    /// <summary>Preferences hold plain values only.</summary>
    public void SetObject(string key, object value) { }

    public BigInteger GetBigInteger(string fieldName, BigInteger defaultValue) =>
        BigInteger.TryParse(Preferences.GetString(fieldName), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public T LoadParsed<T>(string key, T defaultValue) =>
        Preferences.GetString(key) is { Length: > 0 } text && jsonParserService.TryDeserialize<T>(text, out var parsed) ? parsed : defaultValue;

    public void SaveSerialized(string key, object data) => Preferences.SetString(key, jsonParserService.Serialize(data));

    public long GetLong(string key, long rollbackValue) =>
        long.TryParse(Preferences.GetString(key), CultureInfo.InvariantCulture, out long value) ? value : rollbackValue;

    public void SetLong(string key, long value) => Preferences.SetString(key, value.ToString(CultureInfo.InvariantCulture));
    public string GetString(string key, string rollbackValue) => Preferences.GetString(key, rollbackValue);
    public void SetString(string key, string value) => Preferences.SetString(key, value);
    public int GetInt(string key, int rollbackValue) => Preferences.GetInt(key, rollbackValue);
    public void SetInt(string key, int value) => Preferences.SetInt(key, value);

    public int ChangeInt(string key, int delta)
    {
        int changed = unchecked(Preferences.GetInt(key) + delta);
        Preferences.SetInt(key, changed);
        return changed;
    }

    public bool GetBool(string key, bool rollbackValue) => Preferences.Has(key) ? Preferences.GetInt(key) != 0 : rollbackValue;
    public void SetBool(string key, bool value) => Preferences.SetInt(key, value ? 1 : 0);
    public bool HasKey(string key) => Preferences.Has(key);
    public void Save() => Preferences.Save();
}
