using System.Text;
using Services.JsonSerialization;
using Services.Storage.Runtime;

namespace Infrastructure.EngineBAAS;

/// <summary>The signed-in player's own texts by key. Operations fail with a <see cref="CloudException"/>.</summary>
public interface ICloudSave
{
    Task<IReadOnlyList<string>> ListKeysAsync();

    /// <summary>Keys that are not stored are missing from the answer.</summary>
    Task<IReadOnlyDictionary<string, string>> LoadAsync(IReadOnlyCollection<string> keys);

    /// <summary>Stores all values or none; other keys stay as they are.</summary>
    Task SaveAsync(IReadOnlyDictionary<string, string> values);
}

/// <summary>All values in one file, so that a save is there whole or not at all.</summary>
public sealed class LocalCloudSave(IFileIOService files, IJsonParserService json) : ICloudSave
{
    const string FileName = "cloud_save.json";

    Dictionary<string, string> Values => field ??= Read();

    public Task<IReadOnlyList<string>> ListKeysAsync() => Task.FromResult<IReadOnlyList<string>>([.. Values.Keys]);

    public Task<IReadOnlyDictionary<string, string>> LoadAsync(IReadOnlyCollection<string> keys) =>
        Task.FromResult<IReadOnlyDictionary<string, string>>(Values.Where(entry => keys.Contains(entry.Key)).ToDictionary());

    public Task SaveAsync(IReadOnlyDictionary<string, string> values)
    {
        foreach (var (key, value) in values) Values[key] = value;
        string text = json.Serialize(Values);
        files.SaveExtraSoon(FileName, () => Encoding.UTF8.GetBytes(text));
        return Task.CompletedTask;
    }

    /// <summary>Sets a damaged file aside and reads the previous copy instead.</summary>
    Dictionary<string, string> Read()
    {
        while (files.TryLoad(FileName, out byte[]? bytes))
        {
            if (json.TryDeserialize<Dictionary<string, string>>(Encoding.UTF8.GetString(bytes), out var values)) return values;
            files.SetAside(FileName);
        }
        return [];
    }
}
