namespace Core.UI.SafeAreas;

/// <summary>Bands along the edges of the screen that the interface leaves to others.</summary>
public interface ICanvasOffsetsProvider
{
    CanvasOffsets Offsets { get; }

    /// <summary>With the new ones.</summary>
    event Action<CanvasOffsets>? OffsetsChanged;
}

public readonly record struct CanvasOffsets(float Top, float Right, float Bottom, float Left)
{
    public static CanvasOffsets operator *(CanvasOffsets offsets, float factor) =>
        new(offsets.Top * factor, offsets.Right * factor, offsets.Bottom * factor, offsets.Left * factor);
}

/// <summary>Nobody needs a band.</summary>
public sealed class DefaultCanvasOffsets : ICanvasOffsetsProvider
{
    public CanvasOffsets Offsets => default;
    public event Action<CanvasOffsets>? OffsetsChanged { add { } remove { } }
}
