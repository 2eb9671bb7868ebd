namespace Engine;

/// <summary>
/// A sprite that stands in the world, in the plane of its object's x and y, centred. For small things that always show the viewer the same side it is
/// better and cheaper than their models.
/// </summary>
public sealed class WorldPicture : Component
{
    public Sprite? Sprite { get; set; }

    /// <summary>Edge length in units of the world.</summary>
    public float Size { get; set; } = 1;

    public Color Color { get; set; } = Color.White;

    protected override void OnEnabled() => EngineHost.Current.World.PictureList.Add(this);
    protected override void OnDisabled() => EngineHost.Current.World.PictureList.Remove(this);
}
