namespace Content.Ui.Kit;

/// <summary>Makes a window smaller if the screen is too low for it, and centres it together with everything that stands out over its rims.</summary>
public sealed class FitsScreen : Component
{
    const float Margin = 20;

    public required RectTransform Content { get; init; }
    public float Above { get; set; }
    public float Below { get; set; }

    /// <summary>What stays free at the foot of the screen.</summary>
    public float Foot { get; set; }

    /// <summary>For a window whose content scrolls: it becomes lower rather than smaller.</summary>
    public float? Tallest { get; set; }

    protected override void OnEnabled() => Fit();
    protected override void OnLateUpdate(float delta) => Fit();

    void Fit()
    {
        float room = Canvas.Size.Y - 2 * Margin;
        if (Tallest is { } tallest) Content.SizeDelta = Content.SizeDelta with { Y = MathF.Min(tallest, room - Foot - Above - Below) };
        float height = Content.Size.Y + Above + Below, scale = MathF.Min(1, (room - Foot) / height);
        float rise = MathF.Max(0, Foot - (room - height * scale) / 2);
        (RectTransform!.LocalScale, RectTransform.AnchoredPosition) = (new(scale), new(0, (Below - Above) / 2 * scale + rise));
    }
}
