namespace Services.Profile.Cloud;

/// <summary>The signed-in player's profile in the cloud: one text for each component.</summary>
public interface IRemoteProfileService : IService
{
    /// <summary>Stores all values. False when there is no connection or nobody is signed in.</summary>
    Task<bool> SaveObjectsAsync(IReadOnlyDictionary<string, object> values);

    /// <summary>Those of the entries that are stored; null when nobody could be asked.</summary>
    Task<IReadOnlyDictionary<string, string>?> LoadValuesAsync(string[]? paramNames);
}
