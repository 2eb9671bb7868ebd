using System.Reflection;

namespace Engine;

/// <summary>All objects of the running game, and the frame calls of their components, in the order in which the components were created.</summary>
public sealed class Scene
{
    readonly List<SceneObject> _objects = [];
    readonly List<SceneObject> _unborn = [];
    const float FixedStep = 0.02f;

    readonly List<Component> _components = [], _starting = [], _fixedUpdating = [], _updating = [], _lateUpdating = [];
    readonly Dictionary<Type, FrameCalls> _calls = [];
    int _building;
    float _sinceFixedStep;
    bool _hasDestroyed;

    /// <summary>Every object that lives, in order of making.</summary>
    public IReadOnlyList<SceneObject> Objects => _objects;

    public SceneObject? Find(string name)
    {
        foreach (var candidate in _objects)
            if (!candidate.IsDestroyed && candidate.Name == name) return candidate;
        return null;
    }

    /// <summary>All living components of this class or interface, inactive ones included.</summary>
    public void FindAll<T>(List<T> found) where T : class
    {
        foreach (var candidate in _objects)
            if (!candidate.IsDestroyed) candidate.GetAll(found);
    }

    /// <summary>
    /// Runs a template. Its components are created only when the whole tree stands, parents first, before the caller gets the object.
    /// If the template fails, nothing of it remains.
    /// </summary>
    public SceneObject Build(Func<SceneObject> template)
    {
        int first = _unborn.Count;
        _building++;
        try { return template(); }
        catch
        {
            foreach (var half in _unborn[first..]) half.Destroy();
            throw;
        }
        finally
        {
            if (--_building == 0)
            {
                var born = _unborn.ToArray();
                _unborn.Clear();
                foreach (var one in born) one.IsUnborn = false;
                foreach (var one in born)
                    if (!one.ActiveInTree) one.RefreshActive();
            }
        }
    }

    internal void Add(SceneObject added)
    {
        _objects.Add(added);
        if (_building > 0)
        {
            added.IsUnborn = true;
            _unborn.Add(added);
        }
        else added.RefreshActive();
    }

    internal void Remove(SceneObject _) => _hasDestroyed = true;

    internal void Register(Component component)
    {
        _components.Add(component);
        var calls = CallsOf(component.GetType());
        if (calls != FrameCalls.None) _starting.Add(component);
        if (calls.HasFlag(FrameCalls.FixedUpdate)) _fixedUpdating.Add(component);
        if (calls.HasFlag(FrameCalls.Update)) _updating.Add(component);
        if (calls.HasFlag(FrameCalls.LateUpdate)) _lateUpdating.Add(component);
    }

    internal void Update(float delta)
    {
        for (int i = 0, count = _starting.Count; i < count; i++)
        {
            var component = _starting[i];
            if (component.Started || !component.IsActiveAndEnabled) continue;
            component.Started = true;
            component.RunStart();
        }
        _starting.RemoveAll(static c => c.Started || c.IsDestroyed);

        for (_sinceFixedStep += delta; _sinceFixedStep >= FixedStep; _sinceFixedStep -= FixedStep)
            for (int i = 0, count = _fixedUpdating.Count; i < count; i++)
                if (_fixedUpdating[i] is { Started: true, IsActiveAndEnabled: true } component) component.RunFixedUpdate();

        for (int i = 0, count = _updating.Count; i < count; i++)
            if (_updating[i] is { Started: true, IsActiveAndEnabled: true } component) component.RunUpdate(delta);
    }

    internal void LateUpdate(float delta)
    {
        for (int i = 0, count = _lateUpdating.Count; i < count; i++)
            if (_lateUpdating[i] is { Started: true, IsActiveAndEnabled: true } component) component.RunLateUpdate(delta);
        if (_hasDestroyed) Compact();
    }

    internal void Tell(Action<Component> message)
    {
        foreach (var component in _components.ToArray())
            if (!component.IsDestroyed) message(component);
    }

    void Compact()
    {
        _hasDestroyed = false;
        _objects.RemoveAll(static o => o.IsDestroyed);
        _components.RemoveAll(static c => c.IsDestroyed);
        _fixedUpdating.RemoveAll(static c => c.IsDestroyed);
        _updating.RemoveAll(static c => c.IsDestroyed);
        _lateUpdating.RemoveAll(static c => c.IsDestroyed);
    }

    /// <summary>Most components have no frame calls at all; asking once per class keeps them out of the frame.</summary>
    FrameCalls CallsOf(Type type)
    {
        if (_calls.TryGetValue(type, out var calls)) return calls;
        if (Overrides(type, "OnStart")) calls |= FrameCalls.Start;
        if (Overrides(type, "OnFixedUpdate")) calls |= FrameCalls.FixedUpdate;
        if (Overrides(type, "OnUpdate")) calls |= FrameCalls.Update;
        if (Overrides(type, "OnLateUpdate")) calls |= FrameCalls.LateUpdate;
        return _calls[type] = calls;
    }

    static bool Overrides(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);

    [Flags]
    enum FrameCalls { None, Start = 1, Update = 2, LateUpdate = 4, FixedUpdate = 8 }
}
