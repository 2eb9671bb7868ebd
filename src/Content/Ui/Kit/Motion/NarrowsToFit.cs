using System.Numerics;

namespace Content.Ui.Kit;

/// <summary>Shows a row smaller when it has become wider than the screen, so that all of it can be seen at once.</summary>
public sealed class NarrowsToFit : Component
{
    /// <summary>On each side.</summary>
    public float Margin { get; init; }

    protected override void OnLateUpdate(float delta) =>
        RectTransform!.LocalScale = new Vector3(MathF.Min(1, (Canvas.Size.X - 2 * Margin) / MathF.Max(1, RectTransform.Size.X)));
}
