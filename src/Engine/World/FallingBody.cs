using System.Numerics;

namespace Engine;

/// <summary>
/// Lets its object fall, turning, until it lies flat on the ground. Bodies don't collide, so it is meant for things that leave the picture.
/// </summary>
public sealed class FallingBody : Component
{
    const float Gravity = 9.81f;

    /// <summary>Switched off, it stays where it is.</summary>
    public bool IsFalling { get; set; }

    /// <summary>Units a second; a push to begin with, then what gravity makes of it.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>The share of its speed that the air takes from it in a second.</summary>
    public float Drag { get; set; }

    /// <summary>Degrees a second about x, y and z.</summary>
    public Vector3 Spin { get; set; }

    /// <summary>The height at which the object comes to rest.</summary>
    public float GroundHeight { get; set; } = float.NegativeInfinity;

    protected override void OnUpdate(float delta)
    {
        if (!IsFalling) return;
        Velocity = (Velocity - Vector3.UnitY * (Gravity * delta)) * MathF.Max(0, 1 - Drag * delta);
        var place = Transform.Position + Velocity * delta;
        Transform.Rotation = Angles.FromEuler(Spin * delta) * Transform.Rotation;
        if (place.Y <= GroundHeight)
        {
            IsFalling = false;
            place.Y = GroundHeight;
            Transform.Rotation = Angles.FromEuler(0, Angles.ToEuler(Transform.Rotation).Y, 0);
        }
        Transform.Position = place;
    }
}
