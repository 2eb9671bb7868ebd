using System.Numerics;

namespace Engine;

/// <summary>
/// Lets its object fall, turning, until a corner of its <see cref="BoxCollider"/> touches the ground; there it tips over onto the nearest side. Bodies don't
/// collide, so it is meant for things that leave the picture.
/// </summary>
public sealed class FallingBody : Component
{
    const float Gravity = 9.81f;

    /// <summary>Radians a second.</summary>
    const float Tipping = 7;

    /// <summary>Seconds. In a longer step the body would turn on below the ground, and then tip over onto the wrong side.</summary>
    const float LongestStep = 1 / 30f;

    bool _hasLanded;

    /// <summary>Switched off, it stays where it is.</summary>
    public bool IsFalling
    {
        get;
        set
        {
            field = value;
            _hasLanded = false;
        }
    }

    /// <summary>Units a second; a push to begin with, then what gravity makes of it.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>The share of its speed that the air takes from it in a second.</summary>
    public float Drag { get; set; }

    /// <summary>Degrees a second about x, y and z.</summary>
    public Vector3 Spin { get; set; }

    public float GroundHeight { get; set; } = float.NegativeInfinity;

    protected override void OnUpdate(float delta)
    {
        for (; IsFalling && delta > 0; delta -= LongestStep) Move(MathF.Min(delta, LongestStep));
    }

    void Move(float delta)
    {
        if (_hasLanded)
        {
            TipOver(delta);
            return;
        }
        Velocity = (Velocity - Vector3.UnitY * (Gravity * delta)) * MathF.Max(0, 1 - Drag * delta);
        Transform.Position += Velocity * delta;
        Transform.Rotation = Angles.FromEuler(Spin * delta) * Transform.Rotation;
        if (Lowest() > GroundHeight) return;
        _hasLanded = true;
        StandOnGround();
    }

    void TipOver(float delta)
    {
        Vector3 up = default;
        foreach (var side in (Vector3[])[Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ])
        {
            var turned = Vector3.Transform(side, Transform.Rotation);
            if (MathF.Abs(turned.Y) > MathF.Abs(up.Y)) up = turned.Y < 0 ? -turned : turned;
        }
        var axis = Vector3.Cross(up, Vector3.UnitY);
        float left = MathF.Atan2(axis.Length(), up.Y), step = Tipping * delta;
        if (left > 0.0001f) Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), MathF.Min(left, step)) * Transform.Rotation;
        StandOnGround();
        if (left <= step) IsFalling = false;
    }

    void StandOnGround() => Transform.Position += Vector3.UnitY * (GroundHeight - Lowest());

    float Lowest()
    {
        if (SceneObject.Get<BoxCollider>() is not { } box) return Transform.Position.Y;
        float lowest = float.MaxValue;
        for (int corner = 0; corner < 8; corner++)
        {
            var half = box.Size / 2 * new Vector3((corner & 1) * 2 - 1, (corner & 2) - 1, (corner & 4) / 2 - 1);
            lowest = MathF.Min(lowest, Transform.ToWorldPoint(box.Center + half).Y);
        }
        return lowest;
    }
}
