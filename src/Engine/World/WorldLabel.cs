namespace Engine;

/// <summary>Text that lies or stands in the world, in the plane of its object's x and y, centred.</summary>
public sealed class WorldLabel : Component
{
    public string Text { get; set; } = "";

    /// <summary>Height of a line in units of the world.</summary>
    public float Size { get; set; } = 0.3f;

    public Color Color { get; set; } = Color.White;
    public Color OutlineColor { get; set; }

    /// <summary>Thickness as a share of the size; 0 for none.</summary>
    public float Outline { get; set; }

    protected override void OnEnabled() => EngineHost.Current.World.LabelList.Add(this);
    protected override void OnDisabled() => EngineHost.Current.World.LabelList.Remove(this);
}
