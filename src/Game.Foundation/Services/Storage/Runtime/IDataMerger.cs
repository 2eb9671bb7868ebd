namespace Services.Storage.Runtime;

public interface IDataMerger<T> where T : BaseData
{
    DataResponse<T>? Merge(DataResponse<T>? responseA, DataResponse<T>? responseB);
}
