using System.Numerics;

namespace Core.UI;

/// <summary>A view that gives access to its scene object. All three properties are null once the view has been destroyed.</summary>
public interface ITransformView
{
    Transform? ThisTransform { get; }

    /// <summary>Also null for a view that is no part of a canvas.</summary>
    RectTransform? ThisRectTransform { get; }

    SceneObject? ThisSceneObject { get; }

    /// <summary>Moves the view under another parent; its local placement stays.</summary>
    void SetParent(Transform? parent);
}

/// <summary>
/// Base of every view. It has the members of <see cref="ITransformView"/> but doesn't implement it: only views that need the interface do.
/// </summary>
public abstract class SceneBehaviourEx : Component
{
    public SceneObject? ThisSceneObject => IsDestroyed ? null : SceneObject.OrNull();
    public Transform? ThisTransform => ThisSceneObject?.Transform;
    public RectTransform? ThisRectTransform => ThisSceneObject?.RectTransform;

    /// <summary>The place relative to the parent.</summary>
    public virtual void SetPosition(Vector3 position) => Transform.LocalPosition = position;

    public virtual void SetRotation(Quaternion rotation) => Transform.Rotation = rotation;

    public virtual void SetLocalRotation(Quaternion rotation) => Transform.LocalRotation = rotation;

    public void SetParent(Transform? parent) => Transform.SetParent(parent);
}
