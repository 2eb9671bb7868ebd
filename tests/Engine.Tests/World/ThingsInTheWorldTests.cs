using System.Numerics;

namespace Engine.Tests;

public class ThingsInTheWorldTests
{
    static readonly Model Brick = new([new(default, default, default, 0, 0), new(new(2, 1, 1), default, default, 0, 0)], []);

    [Fact]
    public void ParticlesPourUntilTheyAreStoppedAndFinishTheirWay()
    {
        using var host = new TestHost();
        Particles Fountain(int burst, float rate) => new() { Models = [Brick], Burst = burst, Rate = rate, Life = new(0.5f) };
        Particles burst = Fountain(3, 0), rain = Fountain(0, 20);
        var fountain = new SceneObject("fountain").Holding(new SceneObject("a").With(burst), new SceneObject("b").With(rain)).With(Fountain(0, 0));
        fountain.Get<Particles>()!.Play();
        host.Run(0.4f);
        Assert.Equal(3, burst.Pieces.Count);
        Assert.InRange(rain.Pieces.Count, 7, 8);
        host.Run(1);
        Assert.Empty(burst.Pieces);
        Assert.InRange(rain.Pieces.Count, 9, 11);
        fountain.Get<Particles>()!.Stop();
        host.Frame();
        Assert.NotEmpty(rain.Pieces);
        host.Run(0.5f);
        Assert.Empty(rain.Pieces);
    }

    [Fact]
    public void ABodyIsPushedFallsAndTipsOverOntoASide()
    {
        using var host = new TestHost();
        var body = new FallingBody { IsFalling = true, Velocity = new(2, 0, 0), Spin = new(90, 0, 40), GroundHeight = 0.5f };
        var look = new ModelView { Model = Brick };
        var brick = new SceneObject("brick").With(look, body, new BoxCollider { Center = new(1, 0.5f, 0.5f), Size = new(2, 1, 1) });
        brick.Transform.LocalPosition = new(0, 5.5f, 0);
        host.Run(0.5f);
        Assert.Equal(1, brick.Transform.Position.X, 0.01);
        Assert.Equal(5.5f - 9.81f / 8, brick.Transform.Position.Y, 0.05);
        for (int frame = 0; frame < 90; frame++)
        {
            host.Frame();
            Assert.True(look.WorldBounds!.Value.Min.Y > 0.499f, "it sinks into the ground");
        }
        Assert.False(body.IsFalling);
        var (min, max) = look.WorldBounds!.Value;
        Assert.Equal(0.5f, min.Y, 0.001f);
        Assert.Equal(MathF.Round(max.Y - min.Y), max.Y - min.Y, 0.001f);
    }

    [Fact]
    public void ABodyThatTouchesTheGroundInALongFrameTurnsNoFurther()
    {
        using var host = new TestHost();
        var slice = new SceneObject("slice").With(
            new FallingBody { IsFalling = true, Spin = new(0, 0, 140), GroundHeight = -0.7f }, new BoxCollider { Size = new(2, 0.4f, 2) });
        host.Run(0.15f);
        host.Frame(0.25f);
        host.Run(0.5f);
        Assert.Equal(1, Vector3.Transform(Vector3.UnitY, slice.Transform.Rotation).Y, 0.001f);
    }
}
