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
        // Where it would be by itself: it may have been moved elsewhere since the last frame.
        var own = shown.Min - place.AnchoredPosition / Canvas.UnitsPerPixel;
        float pixels = Margin / Canvas.UnitsPerPixel;
        var aside = new Vector2(Aside(own.X, own.X + shown.Width, Screen.Width, pixels), Aside(own.Y, own.Y + shown.Height, Screen.Height, pixels));
        place.AnchoredPosition = aside * Canvas.UnitsPerPixel;
    }

    /// <summary>What is larger than the screen starts at its edge.</summary>
    static float Aside(float from, float to, float end, float margin) =>
        from < margin ? margin - from : to > end - margin ? MathF.Max(end - margin - to, margin - from) : 0;
}
