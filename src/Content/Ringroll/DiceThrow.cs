using System.Numerics;

namespace Content.Ringroll;

/// <summary>One way to throw a die along +z: it falls in, bounces twice, rolls out and comes to rest upright at its place.</summary>
/// <param name="tumble">Degrees about the axis that it rolls over.</param>
/// <param name="spin">Degrees about the upright axis.</param>
/// <param name="swerve">How far aside it starts.</param>
sealed class DiceThrow(float tumble, float spin, float swerve)
{
    /// <summary>Moments, as shares of the whole time.</summary>
    public const float FirstBounce = 0.34f, SecondBounce = 0.6f, Landed = 0.76f;

    /// <summary>The moment by which the die has grown to its full size, so that it does not appear suddenly.</summary>
    const float Grown = 0.14f;

    const float StartDistance = 7.5f, StartHeight = 4, HalfEdge = 0.32f;

    public void Show(float time, Transform die, Transform foot)
    {
        float left = MathF.Pow(Math.Clamp(1 - time / 0.86f, 0, 1), 1.7f);
        // The die still rocks a little after its landing.
        float rocking = time < Landed ? 0 : 8 * MathF.Sin((time - Landed) / (1 - Landed) * MathF.Tau) * (1 - time) / (1 - Landed);
        var turn = Angles.FromEuler(tumble * left + rocking, spin * left, 0);
        var place = new Vector3(swerve * left, 0, -StartDistance * left);
        foot.LocalPosition = place - Vector3.UnitY * HalfEdge;
        die.LocalRotation = turn;
        die.LocalScale = new(MathF.Min(1, 0.1f + time / Grown));
        die.LocalPosition = place with { Y = Height(time) + Lift(turn) };
    }

    static float Height(float time) => time switch
    {
        < FirstBounce => StartHeight * (1 - time * time / (FirstBounce * FirstBounce)),
        < SecondBounce => 1.25f * Arc((time - FirstBounce) / (SecondBounce - FirstBounce)),
        < Landed => 0.35f * Arc((time - SecondBounce) / (Landed - SecondBounce)),
        _ => 0,
    };

    static float Arc(float share) => 4 * share * (1 - share);

    /// <summary>How much higher the middle of a cube lies when it is tilted onto an edge or a corner.</summary>
    static float Lift(Quaternion turn)
    {
        var down = Vector3.Abs(Vector3.Transform(Vector3.UnitY, Quaternion.Inverse(turn)));
        return HalfEdge * (down.X + down.Y + down.Z - 1);
    }
}
