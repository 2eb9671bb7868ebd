namespace Content.Ui.Kit;

/// <summary>Closes clockwise from the top: time that runs out, a button that is held.</summary>
public sealed class Ring : Component
{
    /// <summary>0 to 1.</summary>
    public float Share
    {
        get => SceneObject.Get<Panel>()!.Style.Sweep;
        set
        {
            var panel = SceneObject.Get<Panel>()!;
            float share = Math.Clamp(value, 0, 1);
            if (panel.Style.Sweep != share) panel.Style = panel.Style with { Sweep = share };
            // An empty ring would still leave a line.
            panel.Enabled = share > 0;
        }
    }

    public static SceneObject Make(string name, float size, float thickness, uint colour = 0xFFE27A) => SceneObject.Ui(name)
        .With(new Panel { Style = new() { Radius = size / 2, Ring = thickness, Top = Color.Of(colour), Bottom = Color.Of(colour) } }, new Ring())
        .Sized(size, size);
}
