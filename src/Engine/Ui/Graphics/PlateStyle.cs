namespace Engine;

/// <summary>A rounded plate: the form of every button, window, bar and badge.</summary>
public sealed record PlateStyle
{
    /// <summary>Of the corners; half the height makes a pill.</summary>
    public float Radius { get; init; } = 40;

    public Color Top { get; init; } = Color.White;
    public Color Bottom { get; init; } = Color.White;

    public Color Rim { get; init; } = Color.White;
    public float RimWidth { get; init; }

    /// <summary>Darkness of the soft shadow below it, 0 to 1.</summary>
    public float Shadow { get; init; }
    public float ShadowDrop { get; init; } = 10;

    /// <summary>How bright the light on its upper half is: 0 for none, about 1 for a button.</summary>
    public float Gloss { get; init; }

    /// <summary>Above 0 only a ring of this thickness is drawn.</summary>
    public float Ring { get; init; }

    /// <summary>The share of the ring that is drawn, clockwise from the top.</summary>
    public float Sweep { get; init; } = 1;
}
