namespace Services.Database.DbContext;

/// <summary>One load of an asset. The default handle is invalid: it stands for "nothing found".</summary>
public readonly record struct AssetHandle(object? Asset)
{
    public bool IsValid => Asset != null;
    public object Result => Asset ?? throw new InvalidOperationException("An invalid asset handle has no result.");
}

/// <inheritdoc cref="AssetHandle"/>
public readonly record struct AssetHandle<T>(T? Asset) where T : class
{
    public bool IsValid => Asset != null;
    public T Result => Asset ?? throw new InvalidOperationException("An invalid asset handle has no result.");

    public static implicit operator AssetHandle(AssetHandle<T> handle) => new(handle.Asset);
}
