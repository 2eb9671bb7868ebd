namespace Content.Ui.Kit;

/// <summary>Makes the element as wide as the screen, whatever its parent is. The height stays.</summary>
public sealed class SpansScreen : Component
{
    protected override void OnLateUpdate(float delta)
    {
        var place = RectTransform!;
        float width = Canvas.Size.X / MathF.Max(0.01f, place.Parent!.LocalScale.X);
        if (MathF.Abs(place.SizeDelta.X - width) > 0.5f) place.SizeDelta = place.SizeDelta with { X = width };
    }
}
