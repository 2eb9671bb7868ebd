using System.Numerics;

namespace Content.Ui.Kit;

/// <summary>Lets a piece of a ring run around it once in a while, as a light that catches the eye: the button inside is ready.</summary>
public sealed class Glinting : Component
{
    /// <summary>Seconds.</summary>
    const float Pause = 4, Lap = 1;

    float _time;

    protected override void OnEnabled() => _time = 0;

    protected override void OnUpdate(float delta)
    {
        _time = (_time + delta) % (Pause + Lap);
        float share = MathF.Max(0, (_time - Pause) / Lap);
        SceneObject.Get<CanvasGroup>()!.Alpha = MathF.Sin(share * MathF.PI);
        Transform.LocalEuler = new Vector3(0, 0, -360 * Easing.At(Ease.InOutQuad, share));
    }
}
