namespace Core.Registry;

/// <summary>One instance for each type, found by the type under which it was bound.</summary>
public interface IRegs
{
    /// <summary>The instance for T; null, or the default of a value type, when nothing gives one.</summary>
    T? Resolve<T>();

    /// <summary>Replaces an earlier binding of T.</summary>
    void Bind<T>(T? obj);

    /// <summary>Removes the binding of T, whatever it holds.</summary>
    void Unbind<T>(T? obj);

    bool IsBound<T>();

    /// <summary>For what may be bound only later: the same handle for each call with T.</summary>
    ILazy<T> ResolveLazy<T>();
}

public interface ILazy<out T>
{
    /// <summary>Null until the type is bound; from then on always the same.</summary>
    T? Value { get; }

    /// <summary>Raised once, when a binding gives the value. Look at <see cref="Value"/> before subscribing: it may be there already.</summary>
    event Action ValueFound;
}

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

    /// <summary>Sets the registry that is asked for types that this one doesn't have.</summary>
    public void SetParentDeps(IRegs dependencies) => _parent = dependencies;

    public void SetThrowOnResolveFail(bool shouldThrow) => _throwOnResolveFail = shouldThrow;

    /// <summary>Resolving the interface returns what is bound as the implementation.</summary>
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
            if (_objects.TryGetValue(typeof(T), out object? found)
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
            if (_lazyObjects.TryGetValue(typeof(T), out object? known)) return (ILazy<T>)known;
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
            catch (Exception error) { EngineConsole.Error($"Error disposing object in container {_containerName}: {error.Message}"); }
        }
        _disposables.Clear();
        _objects.Clear();
        _lazyObjects.Clear();
        _typeMapping.Clear();
    }

    public override string ToString() => $"RegsContainer: {_containerName} | Parent: {_parent}";
}

public sealed class LazyWrapper<T> : ILazy<T>
{
    readonly Func<T?> _factory;
    readonly EventWrapper _changeEvent;
    T? _value;

    public LazyWrapper(Func<T?> factory, EventWrapper changeEvent)
    {
        ArgumentNullException.ThrowIfNull(factory);
        (_factory, _changeEvent) = (factory, changeEvent);
        changeEvent.Raised += CheckValue;
    }

    public event Action? ValueFound;

    public T? Value => _value ??= _factory();

    void CheckValue()
    {
        if (Value is null) return;
        _changeEvent.Raised -= CheckValue;
        ValueFound?.Invoke();
    }
}
