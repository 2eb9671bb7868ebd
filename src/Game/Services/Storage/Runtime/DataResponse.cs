namespace Services.Storage.Runtime;

/// <summary>A loaded copy and where it came from.</summary>
public sealed record DataResponse<T>(T? Data, DataSourceEnum Source) where T : BaseData
{
    public bool IsEmpty => Data is null or { IsEmpty: true };
    public bool HasData => !IsEmpty;
}
