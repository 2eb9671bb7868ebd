namespace Content.Cameras;

/// <summary>
/// Fits the camera's field of view to its distance: the board is seen from near by, a room from far away like a little stage. Windows narrower than
/// a phone keep the width of the view.
/// </summary>
public sealed class Lens(Camera camera, Transform zoom) : Component
{
    const float NarrowestUsual = 9f / 16;

    static readonly Curve FieldOfView = new((39, 36), (129, 26));

    (float Distance, float Aspect) _fitted;

    protected override void OnEnabled() => Fit();
    protected override void OnLateUpdate(float delta) => Fit();

    void Fit()
    {
        var now = (Distance: -zoom.LocalPosition.Z, Aspect: Screen.Width / (float)Screen.Height);
        if (now == _fitted) return;
        _fitted = now;
        float half = MathF.Tan(float.DegreesToRadians(FieldOfView.At(now.Distance)) / 2);
        camera.FieldOfView = 2 * float.RadiansToDegrees(MathF.Atan(half * MathF.Max(1, NarrowestUsual / now.Aspect)));
    }
}
