namespace Core.UI;

/// <summary>A view that shows where it is. All three read as null once the view has been destroyed.</summary>
public interface ITransformView
{
    Transform? ThisTransform { get; }

    /// <summary>Also null for a view that is no part of a canvas.</summary>
    RectTransform? ThisRectTransform { get; }

    SceneObject? ThisSceneObject { get; }

    /// <summary>Moves the view under another parent; its local placement stays.</summary>
    void SetParent(Transform? parent);
}
