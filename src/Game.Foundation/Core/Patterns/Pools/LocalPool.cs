using System.Diagnostics.CodeAnalysis;

namespace Core.Patterns.Pools;

/// <summary>Hands out the entries of a list by key. It never destroys a view.</summary>
public sealed class LocalPool<TKey, TView> : ILocalPool<TKey, TView> where TKey : notnull where TView : class, IPoolableObject
{
    readonly Stack<TView> _viewsPool;
    readonly Dictionary<TKey, TView> _activeInstances = [];
    readonly Func<TView>? _factory;
    readonly ILogsService? _logsService;

    /// <param name="views">Entries that are there already; the last one is handed out first.</param>
    /// <param name="factory">Makes one more when all are taken; without it there are only the given views.</param>
    /// <param name="logsService">Told when a key is asked for twice.</param>
    public LocalPool(IEnumerable<TView?>? views, Func<TView>? factory = null, ILogsService? logsService = null)
    {
        _viewsPool = new((views ?? []).OfType<TView>());
        (_factory, _logsService) = (factory, logsService);
        foreach (var view in _viewsPool) view.OnReturnToPool();
    }

    public IReadOnlyDictionary<TKey, TView> ActiveInstances => _activeInstances;

    public TView? GetById(TKey key)
    {
        if (_activeInstances.TryGetValue(key, out var view))
        {
            _logsService?.Info($"Instance with key {key} already exists in active instances");
            return view;
        }
        if (!_viewsPool.TryPop(out view)) view = _factory?.Invoke();
        if (view is null) return null;
        _activeInstances[key] = view;
        view.OnSpawned();
        return view;
    }

    public bool TrySearchForAlreadyActiveView(TKey key, [NotNullWhen(true)] out TView? view) => _activeInstances.TryGetValue(key, out view);

    public bool ReturnToPoolById(TKey key, bool setLastInHierarchy = false)
    {
        if (!_activeInstances.Remove(key, out var view)) return false;
        _viewsPool.Push(view);
        view.OnReturnToPool();
        if (setLastInHierarchy) view.ThisTransform?.SetAsLastSibling();
        return true;
    }

    public void ReturnAllToPool()
    {
        foreach (var view in _activeInstances.Values)
        {
            _viewsPool.Push(view);
            view.OnReturnToPool();
        }
        _activeInstances.Clear();
    }
}
