namespace Services.Storage.Runtime;

/// <summary>A loaded copy and where it came from.</summary>
public sealed record DataResponse<T>(T? Data, DataSourceEnum Source) where T : BaseData
{
    /// <summary>This device saved the copy itself, and nobody else has since: what it has now can only be newer.</summary>
    public bool IsOwn { get; init; }

    public bool IsEmpty => Data is null or { IsEmpty: true };
    public bool HasData => !IsEmpty;
}
