using System.Numerics;

namespace Content.Ui.Kit;

/// <summary>Moves aside when its first child reaches over the edge of the screen, so that a note beside a counter can be read to its end.</summary>
public sealed class StaysOnScreen : Component
{
    const float Margin = 12;

    protected override void OnLateUpdate(float delta)
    {
        var place = RectTransform!;
        var shown = ((RectTransform)place.Children[0]).ScreenRect;
        float pixels = Margin / Canvas.UnitsPerPixel;
        var aside = new Vector2(Aside(shown.X, shown.MaxX, Screen.Width, pixels), Aside(shown.Y, shown.MaxY, Screen.Height, pixels));
        if (aside != Vector2.Zero) place.AnchoredPosition += aside * Canvas.UnitsPerPixel;
    }

    protected override void OnEnabled() => RectTransform!.AnchoredPosition = Vector2.Zero;

    /// <summary>What is larger than the screen starts at its edge.</summary>
    static float Aside(float from, float to, float end, float margin) =>
        from < margin ? margin - from : to > end - margin ? MathF.Max(end - margin - to, margin - from) : 0;
}
