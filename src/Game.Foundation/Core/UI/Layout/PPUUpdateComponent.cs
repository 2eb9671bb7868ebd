using System.Numerics;

namespace Core.UI.Layout;

/// <summary>Tells how much finer a picture has to be drawn than it was made for.</summary>
public sealed class PPUUpdateComponent : Component
{
    public bool IsUpdateEnabled { get; set; } = true;

    /// <summary>Compares the widths, otherwise the heights.</summary>
    public bool UseWidth { get; init; }

    public float ReferenceWidth { get; init; }
    public float ReferenceHeight { get; init; }

    public EngineEventFloat PPUUpdated { get; } = new();

    public void UpdateByCurrentSize(Vector2 size)
    {
        if (IsUpdateEnabled) PPUUpdated.Invoke(UseWidth ? ReferenceWidth / size.X : ReferenceHeight / size.Y);
    }
}
