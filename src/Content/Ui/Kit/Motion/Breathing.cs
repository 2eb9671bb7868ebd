using System.Numerics;

namespace Content.Ui.Kit;

/// <summary>Swells a little and settles again, for ever: the one button of a screen that wants to be pressed.</summary>
public sealed class Breathing : Component
{
    const float Period = 2.4f, Depth = 0.02f;

    protected override void OnUpdate(float delta) =>
        Transform.LocalScale = new Vector3(1 + Depth * (0.5f - 0.5f * MathF.Cos((float)(EngineTime.Now % Period) / Period * MathF.Tau)));

    protected override void OnDisabled() => Transform.LocalScale = Vector3.One;
}
