using System.Numerics;

namespace Core.UI;

/// <summary>Base of every view. Offers the members of <see cref="ITransformView"/> without declaring it: views that show their place do.</summary>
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
