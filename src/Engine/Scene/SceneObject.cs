namespace Engine;

/// <summary>A named thing in the scene: a place (its transform) and the components that make it look and act.</summary>
public sealed class SceneObject : EngineObject
{
    readonly List<Component> _components = [];
    Func<SceneObject>? _recipe;
    bool _activeSelf = true;

    public SceneObject(string name) : this(name, isUi: false) { }

    SceneObject(string name, bool isUi)
    {
        Name = name;
        Transform = isUi ? new RectTransform(this) : new Transform(this);
        EngineHost.Current.Scene.Add(this);
    }

    /// <summary>An object with a rectangle instead of a plain place, for everything on a canvas.</summary>
    public static SceneObject Ui(string name) => new(name, isUi: true);

    public string Name { get; set; }
    public Transform Transform { get; }

    /// <summary>The transform as a rectangle, or null on objects that are no part of a canvas.</summary>
    public RectTransform? RectTransform => Transform as RectTransform;

    /// <summary>One of 32 layers; see <see cref="Layers"/>. Children do not inherit it.</summary>
    public int Layer { get; set; }

    /// <summary>The object's own switch.</summary>
    public bool ActiveSelf => _activeSelf;

    /// <summary>Its own switch and those of all its parents: whether it is drawn, hit and updated.</summary>
    public bool ActiveInTree { get; private set; }

    /// <summary>A template is still building the tree that it belongs to. Its components run only when the whole tree stands.</summary>
    internal bool IsUnborn { get; set; }

    public void SetActive(bool active)
    {
        if (IsDestroyed || _activeSelf == active) return;
        _activeSelf = active;
        RefreshActive();
    }

    // ---- components ------------------------------------------------------------------------

    public T Add<T>(T component) where T : Component
    {
        ObjectDisposedException.ThrowIf(IsDestroyed, this);
        component.SceneObject = this;
        _components.Add(component);
        if (ActiveInTree) component.RefreshRunning();
        return component;
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>The first component of this class or interface, or null.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found) return found;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    public void GetAll<T>(List<T> found) where T : class
    {
        foreach (var component in _components)
            if (component is T match) found.Add(match);
    }

    /// <summary>The nearest one on this object or its parents.</summary>
    public T? GetInParents<T>(bool includeInactive = false) where T : class
    {
        for (var place = Transform; place is not null; place = place.Parent)
            if ((includeInactive || place.SceneObject.ActiveInTree) && place.SceneObject.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>The first one on this object or below it, parents before children.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !ActiveInTree) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in Transform.Children)
            if (child.SceneObject.GetInChildren<T>(includeInactive) is { } found) return found;
        return null;
    }

    public void GetAllInChildren<T>(List<T> found, bool includeInactive = false) where T : class
    {
        if (!includeInactive && !ActiveInTree) return;
        GetAll(found);
        foreach (var child in Transform.Children) child.SceneObject.GetAllInChildren(found, includeInactive);
    }

    /// <summary>The first object of this name below this one, inactive ones included, or null.</summary>
    public SceneObject? Find(string name)
    {
        foreach (var child in Transform.Children)
            if (child.SceneObject.Name == name) return child.SceneObject;
            else if (child.SceneObject.Find(name) is { } found) return found;
        return null;
    }

    internal void Forget(Component component) => _components.Remove(component);

    // ---- building --------------------------------------------------------------------------

    /// <summary>Adds components and returns the object itself, for templates written as one expression.</summary>
    public SceneObject With(params ReadOnlySpan<Component> components)
    {
        foreach (var component in components) Add(component);
        return this;
    }

    /// <summary>Takes these objects as children, in this order, and returns the object itself.</summary>
    public SceneObject Holding(params ReadOnlySpan<SceneObject?> children)
    {
        foreach (var child in children) child?.Transform.SetParent(Transform);
        return this;
    }

    /// <summary>Makes an object that can be cloned: the recipe is kept and run again for each copy.</summary>
    public static SceneObject Repeatable(Func<SceneObject> recipe)
    {
        var made = recipe();
        made._recipe = recipe;
        return made;
    }

    /// <summary>A fresh copy under the same parent, behind the last child. Only for objects made by <see cref="Repeatable"/> or a template.</summary>
    public SceneObject Clone()
    {
        var recipe = _recipe ?? throw new InvalidOperationException($"\"{Name}\" has no recipe: make it with SceneObject.Repeatable.");
        return EngineHost.Current.Scene.Build(() =>
        {
            var copy = Repeatable(recipe);
            copy.Transform.SetParent(Transform.Parent);
            return copy;
        });
    }

    // ---- end -------------------------------------------------------------------------------

    /// <summary>Ends this object, its components and everything below it, now.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        Transform.Detach();
        DestroyTree();
    }

    void DestroyTree()
    {
        if (IsDestroyed) return;
        ActiveInTree = false;
        foreach (var component in _components.ToArray().Reverse()) component.EndLife();
        foreach (var child in Transform.Children.ToArray().Reverse())
            if (child.Parent == Transform) child.SceneObject.DestroyTree();
        IsDestroyed = true;
        Transform.IsDestroyed = true;
        EngineHost.Current.Scene.Remove(this);
    }

    internal void RefreshActive()
    {
        bool active = _activeSelf && !IsUnborn && !IsDestroyed && (Transform.Parent is null || Transform.Parent.SceneObject.ActiveInTree);
        if (active == ActiveInTree) return;
        ActiveInTree = active;
        if (!active) EngineHost.Current.Routines.StopAllOf(this);
        RectTransform?.InvalidateLayouts();
        // Copies: callbacks may add, remove or reorder components and children, or switch the object back.
        foreach (var component in _components.ToArray())
            if (ActiveInTree == active) component.RefreshRunning();
        foreach (var child in Transform.Children.ToArray())
            if (ActiveInTree == active) child.SceneObject.RefreshActive();
    }

    public override string ToString() => Name;
}
