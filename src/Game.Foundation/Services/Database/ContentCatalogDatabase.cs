using System.Numerics;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Services.Database.DbContext.ContentCatalogWrapper;

/// <summary>The whole catalogue is on this machine, so all tasks are already complete, except for that of a new instance.</summary>
public sealed class ContentCatalogDatabase(ILogsService logsService, IEqualityComparer<AssetLocation> comparer) : IDatabaseService
{
    static readonly Vector3 OutOfScreenPosition = 100 * Vector3.UnitY;

    readonly ConditionalWeakTable<SceneObject, AssetLocation> _instances = [];

    static Catalogue Catalogue => EngineHost.Current.Catalogue;

    public async Task<SceneObject> InstantiateAsync(AssetLocation location)
    {
        ArgumentNullException.ThrowIfNull(location);
        await Task.Yield();
        var instance = ((Template)Catalogue.Load(location.Entry)).Make();
        instance.Transform.Position = OutOfScreenPosition;
        _instances.Add(instance, location);
        return instance;
    }

    public Task<IReadOnlyCollection<AssetLocation>> LoadResourceLocationsTask(IReadOnlyList<string> labels, MergeMode mergeMode) =>
        Answer<IReadOnlyCollection<AssetLocation>>(() => FindLocations(labels, mergeMode));

    public Task<IReadOnlyList<AssetHandle<T>>> LoadAssetsMultilabelTask<T>(IReadOnlyList<string> labels, MergeMode mergeMode) where T : class =>
        Answer<IReadOnlyList<AssetHandle<T>>>(() =>
            [.. FindLocations(labels, mergeMode).Where(static location => location.ResourceType == typeof(T)).Select(Load<T>)]);

    public Task<AssetHandle[]> LoadAssetsMultilabelTask(IReadOnlyList<string> labels, MergeMode mergeMode) =>
        Answer<AssetHandle[]>(() => [.. FindLocations(labels, mergeMode).Select(Load<object>)]);

    public Task<AssetHandle<T>> LoadAssetMultilabelTask<T>(IReadOnlyList<string> labels, string key, MergeMode mergeMode) where T : class =>
        Answer(() => LoadByKey<T>(labels, key, mergeMode));

    public Task<AssetHandle<T>> LoadAssetMultilabelTask<T>(string label, string key, MergeMode mergeMode) where T : class =>
        LoadAssetMultilabelTask<T>([label], key, mergeMode);

    public Task<AssetHandle<T>> LoadAssetAsync<T>(string label, string key, MergeMode mergeMode) where T : class => Answer(() =>
    {
        if (string.IsNullOrEmpty(label) || string.IsNullOrEmpty(key)) throw new ArgumentException("Label and key must not be null or empty.");
        logsService.Info($"Trying to load asset: label={label}, key={key}");
        try
        {
            return LoadByKey<T>([label], key, mergeMode);
        }
        catch (Exception error)
        {
            logsService.LogByFunc(LogslevelEnum.Error, () => $"Failed to load asset: {error.Message}", error);
            throw;
        }
    });

    public Task<AssetHandle<T>> LoadAssetByLocationAsyncTask<T>(AssetLocation location) where T : class => Answer(() => Load<T>(location));

    public void TryRelease<T>(AssetHandle<T> handle) where T : class
    {
        if (handle.IsValid) Catalogue.Release(handle.Result);
        else logsService.Warning("Attempted to release invalid handle.");
    }

    public void TryRelease<T>(IEnumerable<AssetHandle<T>>? handles) where T : class
    {
        foreach (var handle in handles ?? []) TryRelease(handle);
    }

    public void TryRelease(IEnumerable<AssetHandle>? handles)
    {
        foreach (var handle in handles ?? []) TryRelease(handle.Asset);
    }

    public void TryRelease(object? asset)
    {
        if (asset is null or EngineObject { IsDestroyed: true }) logsService.Verbose("[target is NOT VALID]");
        else Catalogue.Release(asset);
    }

    public bool UnLoadSceneObject(SceneObject? instance)
    {
        if (!instance.Exists())
        {
            logsService.Warning("Attempted to unload null SceneObject.");
            return false;
        }
        if (!_instances.Remove(instance)) return false;
        instance.Destroy();
        return true;
    }

    static AssetHandle<T> Load<T>(AssetLocation location) where T : class => new((T)Catalogue.Load(location.Entry));

    AssetHandle<T> LoadByKey<T>(IReadOnlyList<string> labels, string key, MergeMode mergeMode) where T : class
    {
        foreach (var location in FindLocations(labels, mergeMode))
            if (string.Equals(location.GetAssetName(), key, StringComparison.OrdinalIgnoreCase)) return Load<T>(location);
        logsService.Error($"No location found for key: {key}");
        return default;
    }

    List<AssetLocation> FindLocations(IReadOnlyList<string> labels, MergeMode mergeMode)
    {
        if (labels is not { Count: > 0 }) throw new ArgumentException("Labels list must not be null or empty.");
        IEnumerable<AssetLocation>? found = null;
        foreach (string label in labels)
        {
            if (string.IsNullOrEmpty(label))
            {
                logsService.Warning("Skipping empty or null label.");
                continue;
            }
            var locations = Catalogue.WithLabel(label).Select(static entry => new AssetLocation(entry));
            found = (found, mergeMode) switch
            {
                (null, _) => locations,
                (_, MergeMode.Union) => found.Union(locations, comparer),
                (_, MergeMode.Intersection) => found.Intersect(locations, comparer),
                _ => found,
            };
        }
        return [.. (found ?? []).Distinct(comparer)];
    }

    /// <summary>Errors are put into the task as well, so that the caller gets them by awaiting it.</summary>
    static Task<T> Answer<T>(Func<T> find)
    {
        try
        {
            return Task.FromResult(find());
        }
        catch (Exception error)
        {
            return Task.FromException<T>(error);
        }
    }
}

/// <summary>Names made from catalogue keys, and sprites by name.</summary>
public static partial class ContentCatalogUtils
{
    const string TemplateExtension = ".object";

    [GeneratedRegex(@"\([Cc]lone\)")] private static partial Regex CloneMark { get; }
    [GeneratedRegex("[Ss]prite")] private static partial Regex SpriteMark { get; }

    public static string? GetAssetName(this AssetLocation location) => GetPrimaryKeyTemplateName(location.PrimaryKey);

    /// <summary>The file name without its ending. A key without a folder has none, so its asset is never found by name.</summary>
    public static string? GetPrimaryKeyTemplateName(string? primaryKey)
    {
        int slash = primaryKey?.LastIndexOf('/') ?? -1;
        string name = slash < 0 ? "" : Path.GetFileNameWithoutExtension(primaryKey![(slash + 1)..]);
        return name.Length > 0 ? name : null;
    }

    /// <summary>The file name of an object template without its ending; null for any other asset.</summary>
    public static string? GetTemplateName(string? path) =>
        path?.EndsWith(TemplateExtension, StringComparison.OrdinalIgnoreCase) == true ? GetPrimaryKeyTemplateName(path) : null;

    public static string RemoveCloneSuffix(string name) => CloneMark.Replace(name, "");
    public static string RemoveSpriteSuffix(string name) => SpriteMark.Replace(name, "");

    public static List<Sprite> AtlasToSprites(SpriteAtlas spritesAtlas) => [.. spritesAtlas.Sprites];
    public static List<Sprite> AtlasesToSprites(IEnumerable<SpriteAtlas> spritesAtlases) => [.. spritesAtlases.SelectMany(static atlas => atlas.Sprites)];

    /// <summary>By their names without a clone's mark; two of the same name are an error.</summary>
    public static Dictionary<string, Sprite> ToSprites(this IEnumerable<AssetHandle<SpriteAtlas>> handles) =>
        AtlasesToSprites(handles.Select(static handle => handle.Result)).Distinct().ToDictionary(static sprite => RemoveCloneSuffix(sprite.Name));

    public static Dictionary<string, Sprite> ToSprites(this AssetHandle<SpriteAtlas> handle) => new[] { handle }.ToSprites();

    /// <summary>By their names without the word "sprite"; two of the same name are an error.</summary>
    public static Dictionary<string, Sprite> ToSprites(this IEnumerable<AssetHandle<Sprite>> handles) =>
        handles.Select(static handle => handle.Result).Distinct().ToDictionary(static sprite => RemoveSpriteSuffix(sprite.Name));

    /// <summary>Ends with the task, or as cancelled when the token comes first; the task itself goes on.</summary>
    public static Task<T> WithCancellation<T>(this Task<T> task, CancellationToken cancellationToken) => task.WaitAsync(cancellationToken);
}

/// <summary>An asset found under two labels is one asset.</summary>
public sealed class ResourceEqualityComparer : IEqualityComparer<AssetLocation>
{
    public bool Equals(AssetLocation? x, AssetLocation? y) => x?.PrimaryKey == y?.PrimaryKey && x?.ResourceType == y?.ResourceType;
    public int GetHashCode(AssetLocation location) => HashCode.Combine(location.PrimaryKey, location.ResourceType);
}

/// <summary>One asset, by the labels it lies under.</summary>
public sealed record DatabaseAddress(string AssetName, IReadOnlyList<string> Labels);

public sealed record DatabaseLabels(IReadOnlyList<string> Labels);
