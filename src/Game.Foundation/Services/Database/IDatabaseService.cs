namespace Services.Database.DbContext;

/// <summary>The game's way to the content catalogue: by label, by label and name, or by location.</summary>
public interface IDatabaseService
{
    /// <summary>A new instance of the template, out of sight. It never arrives inside the call, but usually before the frame is drawn.</summary>
    Task<SceneObject> InstantiateAsync(AssetLocation location);

    /// <summary>In the order of the first label, then what later ones add.</summary>
    Task<IReadOnlyCollection<AssetLocation>> LoadResourceLocationsTask(IReadOnlyList<string> labels, MergeMode mergeMode);

    /// <summary>Every asset whose class is exactly <typeparamref name="T"/>.</summary>
    Task<IReadOnlyList<AssetHandle<T>>> LoadAssetsMultilabelTask<T>(IReadOnlyList<string> labels, MergeMode mergeMode) where T : class;

    /// <summary>Every asset of any class.</summary>
    Task<AssetHandle[]> LoadAssetsMultilabelTask(IReadOnlyList<string> labels, MergeMode mergeMode);

    /// <summary>The asset named <paramref name="key"/>, whatever the letter case; an invalid handle when there is none.</summary>
    Task<AssetHandle<T>> LoadAssetMultilabelTask<T>(IReadOnlyList<string> labels, string key, MergeMode mergeMode) where T : class;

    /// <inheritdoc cref="LoadAssetMultilabelTask{T}(IReadOnlyList{string}, string, MergeMode)"/>
    Task<AssetHandle<T>> LoadAssetMultilabelTask<T>(string label, string key, MergeMode mergeMode = MergeMode.None) where T : class;

    /// <summary>As <see cref="LoadAssetMultilabelTask{T}(string, string, MergeMode)"/>, but every request is logged.</summary>
    Task<AssetHandle<T>> LoadAssetAsync<T>(string label, string key, MergeMode mergeMode = MergeMode.None) where T : class;

    Task<AssetHandle<T>> LoadAssetByLocationAsyncTask<T>(AssetLocation location) where T : class;

    void TryRelease<T>(AssetHandle<T> handle) where T : class;
    void TryRelease<T>(IEnumerable<AssetHandle<T>>? handles) where T : class;
    void TryRelease(IEnumerable<AssetHandle>? handles);

    /// <summary>Releases a loaded asset.</summary>
    void TryRelease(object? asset);

    /// <summary>Destroys an instance made by <see cref="InstantiateAsync"/>; false for any other object.</summary>
    bool UnLoadSceneObject(SceneObject? instance);
}

/// <summary>One load of an asset. The default handle is invalid: it stands for "nothing found".</summary>
public readonly record struct AssetHandle(object? Asset)
{
    public bool IsValid => Asset is not null;
    public object Result => Asset ?? throw new InvalidOperationException("An invalid asset handle has no result.");
}

/// <inheritdoc cref="AssetHandle"/>
public readonly record struct AssetHandle<T>(T? Asset) where T : class
{
    public bool IsValid => Asset is not null;
    public T Result => Asset ?? throw new InvalidOperationException("An invalid asset handle has no result.");

    public static implicit operator AssetHandle(AssetHandle<T> handle) => new(handle.Asset);
}

/// <summary>Where the catalogue keeps one asset.</summary>
public sealed class AssetLocation(ContentEntry entry)
{
    /// <summary>A path with slashes; its last part is the file name with its ending.</summary>
    public string PrimaryKey => entry.Key;

    public Type ResourceType => entry.Type;

    internal ContentEntry Entry => entry;
}

/// <summary>How the locations of several labels are joined.</summary>
public enum MergeMode
{
    /// <summary>Only the first label counts.</summary>
    None = 0,
    UseFirst = 0,
    Union = 1,
    Intersection = 2,
}
