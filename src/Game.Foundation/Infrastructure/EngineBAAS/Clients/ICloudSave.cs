namespace Infrastructure.EngineBAAS.Clients;

/// <summary>The signed-in player's own texts by key. Operations fail with a <see cref="CloudException"/>.</summary>
public interface ICloudSave
{
    Task<IReadOnlyList<string>> ListKeysAsync();

    /// <summary>Keys that are not stored are missing from the answer.</summary>
    Task<IReadOnlyDictionary<string, string>> LoadAsync(IReadOnlyCollection<string> keys);

    /// <summary>Stores all values or none; other keys stay as they are.</summary>
    Task SaveAsync(IReadOnlyDictionary<string, string> values);
}
