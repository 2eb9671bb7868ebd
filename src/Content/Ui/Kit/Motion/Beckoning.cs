using System.Numerics;

namespace Content.Ui.Kit;

/// <summary>Wags now and then, like a present that can't wait.</summary>
public sealed class Beckoning : Component
{
    const float Pause = 2.6f, Length = 0.6f, Degrees = 11;

    float _time;

    protected override void OnUpdate(float delta)
    {
        _time = (_time + delta) % (Pause + Length);
        float share = MathF.Max(0, (_time - Pause) / Length);
        Transform.LocalEuler = new Vector3(0, 0, Degrees * MathF.Sin(share * MathF.Tau * 2) * MathF.Sin(share * MathF.PI));
        Transform.LocalScale = new Vector3(1 + 0.12f * MathF.Sin(share * MathF.PI));
    }
}
