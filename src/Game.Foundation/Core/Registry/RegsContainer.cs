namespace Core.Registry;

public sealed class RegsContainer : IRegs, IDisposable
{
    readonly string _containerName;
    // Re-entrant: a binding wakes lazy handles, which resolve and may bind.
    readonly Lock _lockObject = new();
    readonly Dictionary<Type, object?> _objects = [];
    readonly Dictionary<Type, object> _lazyObjects = [];
    readonly Dictionary<Type, Type> _typeMapping = [];
    readonly HashSet<IDisposable> _disposables = new(ReferenceEqualityComparer.Instance);
    readonly EventWrapper _depRegistered = new();
    IRegs? _parent;
    bool _throwOnResolveFail;

    public RegsContainer(string containerName, params (Type Type, object? Instance)[] objects)
    {
        _containerName = containerName;
        foreach (var (type, instance) in objects) RegisterInstance(type, instance);
    }

    /// <summary>Asked for what this registry does not have.</summary>
    public void SetParentDeps(IRegs dependencies) => _parent = dependencies;

    public void SetThrowOnResolveFail(bool shouldThrow) => _throwOnResolveFail = shouldThrow;

    /// <summary>Who asks for the interface gets what is bound under the implementation.</summary>
    public void RegisterType<TInterface, TImplementation>() where TImplementation : TInterface
    {
        lock (_lockObject) _typeMapping[typeof(TInterface)] = typeof(TImplementation);
    }

    public void Bind<T>(T? obj)
    {
        lock (_lockObject) RegisterInstance(typeof(T), obj);
    }

    public void Unbind<T>(T? obj)
    {
        lock (_lockObject)
        {
            if (obj is IDisposable disposable) _disposables.Remove(disposable);
            _objects.Remove(typeof(T));
        }
    }

    public bool IsBound<T>()
    {
        lock (_lockObject)
            return _objects.ContainsKey(typeof(T)) || (_typeMapping.TryGetValue(typeof(T), out var mapped) && _objects.ContainsKey(mapped));
    }

    public T? Resolve<T>()
    {
        lock (_lockObject)
        {
            if (_objects.TryGetValue(typeof(T), out var found)
                || (_typeMapping.TryGetValue(typeof(T), out var mapped) && _objects.TryGetValue(mapped, out found)))
                return found is null ? default : (T)found;
            if (_parent is not null) return _parent.Resolve<T>();
            return _throwOnResolveFail
                ? throw new KeyNotFoundException($"Could not resolve type {typeof(T).Name} in container {_containerName}")
                : default;
        }
    }

    public ILazy<T> ResolveLazy<T>()
    {
        lock (_lockObject)
        {
            if (_lazyObjects.TryGetValue(typeof(T), out var known)) return (ILazy<T>)known;
            var lazy = new LazyWrapper<T>(Resolve<T>, _depRegistered);
            _lazyObjects[typeof(T)] = lazy;
            return lazy;
        }
    }

    void RegisterInstance(Type type, object? obj)
    {
        _objects[type] = obj;
        if (obj is IDisposable disposable) _disposables.Add(disposable);
        _depRegistered.Raise();
    }

    public void Dispose()
    {
        foreach (var disposable in _disposables.ToArray())
        {
            try { disposable.Dispose(); }
            catch (Exception e) { EngineConsole.Error($"Error disposing object in container {_containerName}: {e.Message}"); }
        }
        _disposables.Clear();
        _objects.Clear();
        _lazyObjects.Clear();
        _typeMapping.Clear();
    }

    public override string ToString() => $"RegsContainer: {_containerName} | Parent: {_parent}";
}
