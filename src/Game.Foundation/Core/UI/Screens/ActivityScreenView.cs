using System.Numerics;
using Core.UI.Visibility;

namespace Core.UI.Screens;

public interface IActivityScreenView
{
    void SetScale(Vector3 scale);
    void SetParent(Transform? parent, bool keepWorldPosition);
    void SetState(string stateName);
    void SetAnchors(Vector2 anchorMin, Vector2 anchorMax, Vector2 offsetMin, Vector2 offsetMax);
    void SetVisible(VisibilityParams visibility);
    void SetInteractive(bool isInteractive);
}

/// <summary>The interface that a game mode lays over its scene.</summary>
public class ActivityScreenView : SceneBehaviourEx, IActivityScreenView
{
    public EngineEventString StateChanged { get; } = new();
    public EngineEvent EnterStarted { get; } = new();
    public EngineEvent ExitStarted { get; } = new();

    public virtual void SetScale(Vector3 scale) => Transform.LocalScale = scale;

    public virtual void SetParent(Transform? parent, bool keepWorldPosition) => Transform.SetParent(parent, keepWorldPosition);

    public virtual void SetState(string stateName) => StateChanged.Invoke(stateName);

    public virtual void SetAnchors(Vector2 anchorMin, Vector2 anchorMax, Vector2 offsetMin, Vector2 offsetMax)
    {
        if (RectTransform is not { } rect) return;
        rect.AnchorMin = anchorMin;
        rect.AnchorMax = anchorMax;
        rect.OffsetMin = offsetMin;
        rect.OffsetMax = offsetMax;
    }

    public virtual void SetVisible(VisibilityParams visibility)
    {
        (visibility.IsVisible ? EnterStarted : ExitStarted).Invoke();
        DoSetVisible(visibility);
    }

    public virtual void SetInteractive(bool isInteractive) { }

    protected virtual void DoSetVisible(VisibilityParams visibility) { }
}
