using System.Numerics;
using Services.Database.DbContext;
using Services.Database.DbContext.ContentCatalogWrapper;
using Services.Database.PooledTemplates.Lifecycle;

namespace Services.Database.PooledTemplates;

/// <summary>Hands out instances of templates by name and takes them back for later.</summary>
public interface ITemplatesPool
{
    /// <summary>
    /// An instance that the caller owns until it is returned; null when the pool's labels have no such template, or when it is broken.
    /// A used one still has the parent, the place and the state of its last use. The caller must not rename it.
    /// </summary>
    Task<SceneObject?> GetInstanceAsync(string? templateName);

    void ReturnInstanceToPool(SceneObject? instance);
}

public sealed class ContentCatalogTemplatesPool(TemplateProviderInitData initData, IDatabaseService database, ILogsService logsService) : ITemplatesPool
{
    static readonly Vector3 OutscreenCoords = 100 * Vector3.UnitY;

    readonly Dictionary<string, Stack<SceneObject>> _pools = [];
    Dictionary<string, AssetLocation> _locations = [];
    Task? _resourceLocationsTask;

    MergeMode MergeMode => Enum.TryParse(initData.MergeMode, ignoreCase: true, out MergeMode mode) ? mode : MergeMode.Union;

    public async Task<SceneObject?> GetInstanceAsync(string? templateName)
    {
        logsService.Verbose($"Getting instance of template {templateName}");
        if (string.IsNullOrEmpty(templateName))
        {
            logsService.Verbose("Template name is null or empty");
            return null;
        }
        string key = templateName.ToLowerInvariant();
        var instance = TakeIdle(key) ?? await MakeNew(key);
        if (instance is not null) initData.PoolObjectLifecycle.Activate(instance);
        return instance;
    }

    public void ReturnInstanceToPool(SceneObject? instance)
    {
        if (!instance.Exists()) return;
        var idle = IdleOf(instance.Name);
        if (idle.Contains(instance))
        {
            logsService.Warning($"An instance of {instance.Name} was returned twice.");
            return;
        }
        idle.Push(instance);
        initData.PoolObjectLifecycle.Deactivate(instance);
    }

    SceneObject? TakeIdle(string key)
    {
        var idle = IdleOf(key);
        while (idle.TryPop(out var instance))
            if (instance.Exists()) return instance;
        return null;
    }

    Stack<SceneObject> IdleOf(string key)
    {
        if (!_pools.TryGetValue(key, out var idle)) _pools[key] = idle = new();
        return idle;
    }

    /// <summary>Null, with an error in the log, when the template is broken: it must not take the feature down with it.</summary>
    async Task<SceneObject?> MakeNew(string key)
    {
        try
        {
            if (!_locations.TryGetValue(key, out var location))
            {
                await RefreshLocations();
                if (!_locations.TryGetValue(key, out location))
                {
                    logsService.Verbose($"Template with name {key} not found");
                    MissingContent.Report("template", key);
                    return null;
                }
            }
            var instance = await database.InstantiateAsync(location);
            instance.Transform.Position = OutscreenCoords;
            instance.Name = key;
            return instance;
        }
        catch (Exception error)
        {
            logsService.Exception($"Template {key} can't be made.", error);
            return null;
        }
    }

    /// <summary>Calls that come while it runs wait for the same result.</summary>
    async Task RefreshLocations()
    {
        try
        {
            await (_resourceLocationsTask ??= LoadLocations());
        }
        finally
        {
            _resourceLocationsTask = null;
        }
    }

    async Task LoadLocations()
    {
        var locations = await database.LoadResourceLocationsTask(initData.Labels, MergeMode);
        logsService.Verbose($"Loading locations for labels {string.Join("  |  ", initData.Labels)} with merge mode {MergeMode}: {locations.Count}");
        var byName = new Dictionary<string, AssetLocation>();
        foreach (var location in locations)
            if (ContentCatalogUtils.GetTemplateName(location.PrimaryKey) is { } name) byName[name.ToLowerInvariant()] = location;
        _locations = byName;
    }
}

/// <summary>Which templates a pool serves and how its idle instances are parked. The sizes are hints: pools fill as they are used.</summary>
public sealed record TemplateProviderInitData(
    int MaxPoolSize, int StartPoolSize, IReadOnlyList<string> Labels, string MergeMode, IPoolObjectLifecycle? PoolObjectLifecycle = null)
{
    static readonly DefaultPoolObjectLifecycle DefaultLifecycle = new();

    /// <summary>The usual pool: it serves the templates that have all these labels, and switches idle instances off.</summary>
    public TemplateProviderInitData(params IReadOnlyList<string> labels)
        : this(10, 10, labels, nameof(DbContext.MergeMode.Intersection), new DisablePoolObjectLifecycle()) { }

    public IPoolObjectLifecycle PoolObjectLifecycle { get; init; } = PoolObjectLifecycle ?? DefaultLifecycle;
}
