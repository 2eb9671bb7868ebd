namespace Services.Storage.Runtime;

/// <summary>The second copy wins, unless it is empty.</summary>
public sealed class DefaultDataMerger<T> : IDataMerger<T> where T : BaseData
{
    public DataResponse<T>? Merge(DataResponse<T>? responseA, DataResponse<T>? responseB) =>
        responseA is null or { IsEmpty: true } || responseB is { HasData: true } ? responseB : responseA;
}
