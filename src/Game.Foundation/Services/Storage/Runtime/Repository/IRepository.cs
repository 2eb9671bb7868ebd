namespace Services.Storage.Runtime.Repository;

/// <summary>One place where a copy of the data lies.</summary>
public interface IRepository<T> where T : BaseData
{
    void SaveData(T value, ProfileSaveParams args);
    Task SaveDataAsync(T value, ProfileSaveParams args);

    /// <summary>Without data when nobody could be asked; with an empty object when there is nothing.</summary>
    Task<DataResponse<T>> LoadAsync();

    void DeleteData();
}
