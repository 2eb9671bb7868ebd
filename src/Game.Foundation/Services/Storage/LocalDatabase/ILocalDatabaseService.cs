using System.Numerics;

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

    /// <summary>Adds to a whole number and answers the new value.</summary>
    int ChangeInt(string key, int delta);

    /// <summary>A missing key is stored with the rollback value.</summary>
    bool GetBool(string key, bool rollbackValue);

    void SetBool(string key, bool value);
    bool HasKey(string key);
    void Save();
}
