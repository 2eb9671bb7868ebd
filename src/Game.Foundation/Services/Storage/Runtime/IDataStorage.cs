namespace Services.Storage.Runtime;

/// <summary>Keeps one live object, fills it at start from its repositories, and saves it there.</summary>
public interface IDataStorage<T> where T : BaseData
{
    /// <summary>Always the same object. Read before <see cref="Sync"/> it holds what this device knows.</summary>
    T Data { get; }

    void Save(ProfileSaveParams? args);
    Task Sync();
    void DeleteLocalProfile();
}
