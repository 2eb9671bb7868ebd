using System.Diagnostics.CodeAnalysis;
using Core.UI;

namespace Core.Patterns.Pools;

public interface ILocalPool<TKey, TView> where TKey : notnull where TView : class, IPoolableObject
{
    IReadOnlyDictionary<TKey, TView> ActiveInstances { get; }

    bool ReturnToPoolById(TKey key, bool setLastInHierarchy = false);

    /// <summary>The view that the key already has, or an idle one; null when there is none left and no factory.</summary>
    TView? GetById(TKey key);

    void ReturnAllToPool();
}

/// <summary>A view that a <see cref="LocalPool{TKey,TView}"/> hands out and takes back.</summary>
public interface IPoolableObject : ITransformView
{
    void OnSpawned();
    void OnReturnToPool();
}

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
