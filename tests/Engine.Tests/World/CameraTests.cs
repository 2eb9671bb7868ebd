using System.Numerics;

namespace Engine.Tests;

public class CameraTests
{
    [Theory]
    [InlineData(false), InlineData(true)]
    public void ScreenAndWorldAgreeBothWays(bool orthographic)
    {
        using var host = new TestHost();
        var camera = new SceneObject("camera").Add(new Camera { IsOrthographic = orthographic });
        camera.Transform.Rotation =
            Quaternion.CreateFromAxisAngle(Vector3.UnitY, -MathF.PI / 4) * Quaternion.CreateFromAxisAngle(-Vector3.UnitX, -MathF.PI / 4);
        camera.Transform.Position = -camera.Transform.Forward * 39;
        Assert.True(Vector3.Distance(new Vector3(0.5f, 0.7071f, -0.5f) * 39, camera.Transform.Position) < 0.01f);

        var middle = camera.WorldToScreen(Vector3.Zero);
        Assert.True(Vector3.Distance(new(Screen.Width / 2f, Screen.Height / 2f, 39), middle) < 0.01f);
        // The ring stands on its corner: +x runs to the lower right, +z to the upper right.
        var x = camera.WorldToScreen(Vector3.UnitX);
        var z = camera.WorldToScreen(Vector3.UnitZ);
        Assert.True(x.X > middle.X && x.Y < middle.Y && z.X > middle.X && z.Y > middle.Y);
        var point = new Vector3(3, 2, -1);
        Assert.True(Vector3.Distance(point, camera.ScreenToWorld(camera.WorldToScreen(point))) < 0.01f);
    }

    [Fact]
    public void RaysMeetBoxesNearestFirst()
    {
        using var host = new TestHost();
        for (int i = 3; i > 0; i--)
        {
            var box = new SceneObject($"box {i}").With(new BoxCollider { Size = new(1, 0.1f, 1) });
            box.Transform.LocalPosition = new(0, -i, 0);
            box.Transform.LocalEuler = new(0, 45, 0);
            box.Layer = Layers.Of(i == 2 ? "hidden" : "Default");
        }
        var hits = new RayHit[2];
        var down = new Ray(new(0.6f, 5, 0), -Vector3.UnitY);
        Assert.Equal(2, Rays.Cast(down, hits));
        Assert.Equal("box 1", hits[0].SceneObject!.Name);
        Assert.Equal(5.95f, hits[0].Distance, 0.001);
        Assert.Equal(2, Rays.Cast(down, hits, layerMask: Layers.Mask("Default")));
        Assert.Equal("box 3", hits[1].SceneObject!.Name);
        Assert.Equal(0, Rays.Cast(down with { Origin = new(0.8f, 5, 0) }, hits));
    }
}
