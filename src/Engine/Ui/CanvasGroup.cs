namespace Engine;

/// <summary>Applies to its object and everything below it: alphas multiply, and one "no" above wins.</summary>
public class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;
    public virtual bool IsInteractable { get; set; } = true;
    public bool BlocksPointer { get; set; } = true;

    /// <summary>Whether no group on the object or above it forbids using it.</summary>
    public static bool Allows(SceneObject element)
    {
        for (var place = element.Transform; place is not null; place = place.Parent)
            if (place.SceneObject.Get<CanvasGroup>() is { Enabled: true, IsInteractable: false }) return false;
        return true;
    }
}
