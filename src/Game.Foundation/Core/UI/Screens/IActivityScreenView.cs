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
