using System.Numerics;

namespace Engine;

/// <summary>
/// Where an object is: place, turn and size relative to its parent. World: left-handed, x right, y up, z away from the viewer.
/// Angles are degrees.
/// </summary>
public class Transform : EngineObject
{
    readonly List<Transform> _children = [];
    Vector3 _localPosition, _localScale = Vector3.One;
    Quaternion _localRotation = Quaternion.Identity;
    Matrix4x4 _toWorld = Matrix4x4.Identity;
    bool _dirty = true;

    internal Transform(SceneObject owner) => SceneObject = owner;

    public SceneObject SceneObject { get; }
    public Transform? Parent { get; private set; }

    /// <summary>In sibling order: on a canvas later ones are drawn in front, and layouts follow it.</summary>
    public IReadOnlyList<Transform> Children => _children;

    /// <summary>Tells the renderer whether the place in the world has changed. Read <see cref="ToWorld"/> first: only that counts changes.</summary>
    public int Version { get; private set; }

    // ---- relative to the parent ------------------------------------------------------------

    public virtual Vector3 LocalPosition
    {
        get => _localPosition;
        set
        {
            Check(value, nameof(LocalPosition));
            if (_localPosition == value) return;
            _localPosition = value;
            MarkChanged();
        }
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set
        {
            if (_localRotation == value) return;
            _localRotation = Quaternion.Normalize(value);
            MarkChanged();
        }
    }

    /// <summary>Degrees about x, y and z; turned about z first, then x, then y.</summary>
    public Vector3 LocalEuler
    {
        get => Angles.ToEuler(_localRotation);
        set => LocalRotation = Angles.FromEuler(value);
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            Check(value, nameof(LocalScale));
            if (_localScale == value) return;
            _localScale = value;
            MarkChanged();
        }
    }

    // ---- in the world ----------------------------------------------------------------------

    public Matrix4x4 ToWorld
    {
        get
        {
            SettleLayouts();
            if (!_dirty) return _toWorld;
            _dirty = false;
            Settle();
            _toWorld = Matrix4x4.CreateScale(_localScale) * Matrix4x4.CreateFromQuaternion(_localRotation) * Matrix4x4.CreateTranslation(LocalPosition);
            if (Parent is not null) _toWorld *= Parent.ToWorld;
            Version++;
            return _toWorld;
        }
    }

    public Vector3 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent is null ? value : Parent.ToLocalPoint(value);
    }

    public Quaternion Rotation
    {
        get => Parent is null ? _localRotation : Parent.Rotation * _localRotation;
        set => LocalRotation = Parent is null ? value : Quaternion.Inverse(Parent.Rotation) * value;
    }

    /// <summary>The scales of this and all parents multiplied. Exact unless something rotated lies below something stretched unevenly.</summary>
    public Vector3 WorldScale => Parent is null ? _localScale : Parent.WorldScale * _localScale;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 ToWorldPoint(Vector3 local) => Vector3.Transform(local, ToWorld);

    /// <summary>A world point in local coordinates. While this is scaled to 0 there are none; then it is the offset in the world.</summary>
    public Vector3 ToLocalPoint(Vector3 world) =>
        Matrix4x4.Invert(ToWorld, out var toLocal) ? Vector3.Transform(world, toLocal) : world - Position;

    /// <summary>Turns the forward axis towards a point of the world; a target at its own place changes nothing.</summary>
    public void LookAt(Vector3 target, Vector3? up = null)
    {
        if (Angles.TryLook(target - Position, up ?? Vector3.UnitY, out var rotation)) Rotation = rotation;
    }

    // ---- family ----------------------------------------------------------------------------

    /// <summary>Whether it is the other one or lies anywhere below it.</summary>
    public bool IsWithin(Transform other)
    {
        for (var place = this; place is not null; place = place.Parent)
            if (place == other) return true;
        return false;
    }

    /// <summary>Moves this under another parent. Place, turn and scale keep their local values unless the place in the world is to be kept.</summary>
    public void SetParent(Transform? parent, bool keepWorldPlacement = false)
    {
        if (parent == Parent || IsDestroyed) return;
        if (parent is { IsDestroyed: true }) throw new InvalidOperationException($"\"{SceneObject.Name}\" can't go under a destroyed parent.");
        if (parent is not null && parent.IsWithin(this)) throw new InvalidOperationException($"\"{SceneObject.Name}\" can't go under itself.");

        var (position, rotation, scale) = keepWorldPlacement ? (Position, Rotation, WorldScale) : default;
        var left = Parent;
        left?._children.Remove(this);
        Parent = parent;
        parent?._children.Add(this);
        left?.OnChildrenChanged();
        parent?.OnChildrenChanged();
        MarkChanged();
        if (keepWorldPlacement)
        {
            (Position, Rotation) = (position, rotation);
            var above = parent?.WorldScale ?? Vector3.One;
            LocalScale = new(Share(scale.X, above.X), Share(scale.Y, above.Y), Share(scale.Z, above.Z));
        }
        SceneObject.RefreshActive();

        static float Share(float whole, float part) => part == 0 ? whole : whole / part;
    }

    public int SiblingIndex
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is null || SiblingIndex == value) return;
            Parent._children.Remove(this);
            Parent._children.Insert(Math.Clamp(value, 0, Parent._children.Count), this);
            Parent.OnChildrenChanged();
        }
    }

    public void SetAsFirstSibling() => SiblingIndex = 0;
    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    internal void Detach()
    {
        var parent = Parent;
        parent?._children.Remove(this);
        Parent = null;
        parent?.OnChildrenChanged();
    }

    // ---- changes ---------------------------------------------------------------------------

    /// <summary>Stops at a transform that is marked already, because everything below it is marked too.</summary>
    internal void MarkChanged()
    {
        if (_dirty) return;
        _dirty = true;
        OnMoved();
        foreach (var child in _children) child.MarkChanged();
    }

    /// <summary>Applies pending layouts first, so that nobody reads a place that is about to change.</summary>
    private protected virtual void SettleLayouts() { }

    /// <summary>Last chance to work out the local place before it is used.</summary>
    private protected virtual void Settle() { }

    private protected void SettleScale(Vector3 scale) => _localScale = scale;

    private protected virtual void OnChildrenChanged() { }

    /// <summary>Its place or size, or that of something above it, has changed.</summary>
    private protected virtual void OnMoved() { }

    private protected void Check(Vector3 value, string name)
    {
        if (!float.IsFinite(value.X + value.Y + value.Z)) throw new ArgumentException($"{name} of \"{SceneObject.Name}\" can't be {value}.");
    }
}
