using System.Numerics;
using Services.Database.DbContext;
using Services.Database.PooledTemplates;

namespace Core.UI.Screens;

/// <summary>A button with which a feature invites the player, and the place where it is shown.</summary>
public sealed record CTAButtonInfo
{
    /// <summary>Name of a <see cref="ContainerIdEnum"/> value.</summary>
    public string ContainerId { get; init; } = "";

    /// <summary>Name of its template.</summary>
    public string PrefabName { get; init; } = "";

    /// <summary>The labels under which the template is found.</summary>
    public string[] DatabaseLabels { get; init; } = [];

    public string TitleLocKey { get; init; } = "";
}

/// <summary>Puts a button into its container: at once, or when the container comes. Some features are ready long before the board.</summary>
public sealed class CTAButton : IDisposable
{
    readonly CTAButtonInfo _info;
    readonly IGameUIService _containers;
    readonly ContentCatalogTemplatesPool _pool;
    readonly ILogsService _logsService;
    readonly Action<SceneObject> _shown;
    SceneObject? _instance;
    bool _isDisposed;

    /// <param name="shown">Called once with the button, to fill it and to subscribe to its events.</param>
    public CTAButton(CTAButtonInfo info, IGameUIService containers, IDatabaseService database, ILogsService logsService, Action<SceneObject> shown)
    {
        (_info, _containers, _logsService, _shown) = (info, containers, logsService, shown);
        _pool = new(new(info.DatabaseLabels), database, logsService);
        if (containers.TryGetContainer(info.ContainerId, out var container)) ShowAsync(container).Forget();
        else containers.ContainerRegistered += OnContainerRegistered;
    }

    /// <summary>Takes the button away.</summary>
    public void Dispose()
    {
        if (_isDisposed) return;
        _isDisposed = true;
        _containers.ContainerRegistered -= OnContainerRegistered;
        _pool.ReturnInstanceToPool(_instance);
    }

    void OnContainerRegistered(string id)
    {
        if (!id.Equals(_info.ContainerId, StringComparison.OrdinalIgnoreCase) || !_containers.TryGetContainer(id, out var container)) return;
        _containers.ContainerRegistered -= OnContainerRegistered;
        ShowAsync(container).Forget();
    }

    async Task ShowAsync(IContainerView container)
    {
        _instance = await _pool.GetInstanceAsync(_info.PrefabName);
        if (_instance is null) _logsService.Warning($"There is no button {_info.PrefabName}.");
        else if (_isDisposed) _pool.ReturnInstanceToPool(_instance);
        else
        {
            _instance.Transform.SetParent(container.ContentRoot, keepWorldPlacement: false);
            _instance.Transform.LocalPosition = Vector3.Zero;
            _shown(_instance);
            container.RebuildLayout();
        }
    }
}
