namespace Content.Ui.Kit;

/// <summary>From one side of the screen to the other, whatever it lies in; its height stays.</summary>
public sealed class SpansScreen : Component
{
    protected override void OnLateUpdate(float delta)
    {
        var place = RectTransform!;
        float width = Canvas.Size.X / MathF.Max(0.01f, place.Parent!.LocalScale.X);
        if (MathF.Abs(place.SizeDelta.X - width) > 0.5f) place.SizeDelta = place.SizeDelta with { X = width };
    }
}
