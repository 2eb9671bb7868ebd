namespace Services.Storage.Runtime.Repository;

/// <summary>A repository on this device: it can answer at once, for reads before the start-up has ended.</summary>
public interface ISynchronousRepository<T> : IRepository<T> where T : BaseData
{
    DataResponse<T> Load();
}
