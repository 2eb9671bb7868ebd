using System.Numerics;

namespace Engine;

/// <summary>Sun, sky and the light thrown back by the ground. Colours are light, not paint: values above 1 are allowed.</summary>
public sealed class WorldLight : Component
{
    public Vector3 Direction { get; set; } = Vector3.Normalize(new(0.25f, -1.05f, 0.62f));
    public Vector3 Sun { get; set; } = new(1.06f, 0.95f, 0.76f);
    public Vector3 Sky { get; set; } = new(0.51f, 0.49f, 0.58f);
    public Vector3 Ground { get; set; } = new(0.52f, 0.41f, 0.36f);

    /// <summary>Behind everything: lower and upper colour of a soft gradient.</summary>
    public Color BackdropBottom { get; set; } = Color.Of(0xFFC9B8);
    public Color BackdropTop { get; set; } = Color.Of(0x8E9BEA);

    protected override void OnEnabled() => EngineHost.Current.World.Lights.Add(this);
    protected override void OnDisabled() => EngineHost.Current.World.Lights.Remove(this);
}
