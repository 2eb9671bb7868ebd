namespace Services.Database.DbContext;

/// <summary>The game's way to the content catalogue: by label, by label and name, or by location.</summary>
public interface IDatabaseService
{
    /// <summary>A new instance of the template, out of sight.</summary>
    Task<SceneObject> InstantiateAsync(AssetLocation location, CancellationToken cancellationToken = default);

    /// <summary>The asset named <paramref name="key"/>; an invalid handle when there is none.</summary>
    Task<AssetHandle<T>> LoadAssetMultilabelTask<T>(
        string label, string key, MergeMode mergeMode = MergeMode.None, CancellationToken cancellationToken = default) where T : class;

    /// <inheritdoc cref="LoadAssetMultilabelTask{T}(string, string, MergeMode, CancellationToken)"/>
    Task<AssetHandle<T>> LoadAssetMultilabelTask<T>(
        IReadOnlyList<string> labels, string key, MergeMode mergeMode, CancellationToken cancellationToken = default) where T : class;

    /// <summary>Every asset whose class is exactly <typeparamref name="T"/>.</summary>
    Task<IReadOnlyList<AssetHandle<T>>> LoadAssetsMultilabelTask<T>(
        IReadOnlyList<string> labels, MergeMode mergeMode, CancellationToken cancellationToken = default) where T : class;

    /// <summary>Every asset of any class.</summary>
    Task<AssetHandle[]> LoadAssetsMultilabelTask(IReadOnlyList<string> labels, MergeMode mergeMode);

    Task<IReadOnlyCollection<AssetLocation>> LoadResourceLocationsTask(
        IReadOnlyList<string> labels, MergeMode mergeMode, CancellationToken cancellationToken = default);

    Task<AssetHandle<T>> LoadAssetByLocationAsyncTask<T>(AssetLocation location, CancellationToken cancellationToken = default) where T : class;

    Task<AssetHandle<T>> LoadAssetAsync<T>(
        string label,
        string key,
        Action<AssetHandle<T>>? onSuccess = null,
        Action<string>? onError = null,
        MergeMode mergeMode = MergeMode.None,
        CancellationToken cancellationToken = default) where T : class;

    void TryRelease<T>(AssetHandle<T> handle) where T : class;
    void TryRelease<T>(IReadOnlyList<AssetHandle<T>>? handles) where T : class;
    void TryRelease(IReadOnlyList<AssetHandle>? handles);

    /// <summary>Releases a loaded asset.</summary>
    void TryRelease(object? asset);

    /// <summary>Ends an instance made by <see cref="InstantiateAsync"/>; false when it is none.</summary>
    bool UnLoadSceneObject(SceneObject? instance);
}
