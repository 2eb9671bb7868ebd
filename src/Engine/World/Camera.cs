using System.Numerics;

namespace Engine;

/// <summary>Looks along its own +z. Of several, the last one enabled draws the world.</summary>
public sealed class Camera : Component
{
    /// <summary>The one that draws, or null.</summary>
    public static Camera? Active => EngineHost.Current.World.Camera;

    /// <summary>Degrees from the lower to the upper edge.</summary>
    public float FieldOfView { get; set; } = 36;

    public bool IsOrthographic { get; set; }

    /// <summary>Half the visible height in units of the world, for orthographic pictures. Always above 0.</summary>
    public float OrthographicSize { get; set => field = MathF.Max(0.001f, value); } = 5;

    public float Near { get; set; } = 0.3f;
    public float Far { get; set; } = 1000;

    /// <summary>The layers it sees. Particles, and models that stand still, are seen on every layer.</summary>
    public int Mask { get; set; } = -1;

    public Matrix4x4 View
    {
        get
        {
            var placed = Matrix4x4.CreateFromQuaternion(Transform.Rotation) * Matrix4x4.CreateTranslation(Transform.Position);
            Matrix4x4.Invert(placed, out var view);
            return view;
        }
    }

    /// <summary>Depth runs from -1 to 1.</summary>
    public Matrix4x4 Projection(float aspect)
    {
        float n = Near, f = Far;
        var p = new Matrix4x4();
        if (IsOrthographic)
        {
            (p.M11, p.M22) = (1 / (OrthographicSize * aspect), 1 / OrthographicSize);
            (p.M33, p.M43, p.M44) = (2 / (f - n), -(f + n) / (f - n), 1);
        }
        else
        {
            float s = 1 / MathF.Tan(float.DegreesToRadians(FieldOfView) / 2);
            (p.M11, p.M22) = (s / aspect, s);
            (p.M33, p.M43, p.M34) = ((f + n) / (f - n), -2 * f * n / (f - n), 1);
        }
        return p;
    }

    Matrix4x4 ToClip => View * Projection(Screen.Width / (float)Screen.Height);

    /// <summary>A point of the world in pixels of the screen; z is its depth in units of the world along the view.</summary>
    public Vector3 WorldToScreen(Vector3 point)
    {
        var clip = Vector4.Transform(new Vector4(point, 1), ToClip);
        float w = clip.W == 0 ? 1e-6f : clip.W;
        float depth = Vector3.Dot(point - Transform.Position, Transform.Forward);
        return new((clip.X / w + 1) / 2 * Screen.Width, (clip.Y / w + 1) / 2 * Screen.Height, depth);
    }

    /// <summary>The point of the world under a pixel. Its depth z is measured along the view, not along the ray.</summary>
    public Vector3 ScreenToWorld(Vector3 pixelAndDepth)
    {
        var ray = ScreenRay(new(pixelAndDepth.X, pixelAndDepth.Y));
        var forward = Transform.Forward;
        float start = Vector3.Dot(ray.Origin - Transform.Position, forward);
        return ray.At((pixelAndDepth.Z - start) / Vector3.Dot(ray.Direction, forward));
    }

    /// <summary>The ray from the near plane through a pixel.</summary>
    public Ray ScreenRay(Vector2 pixel)
    {
        float x = pixel.X / Screen.Width * 2 - 1, y = pixel.Y / Screen.Height * 2 - 1, aspect = Screen.Width / (float)Screen.Height;
        var rotation = Transform.Rotation;
        if (IsOrthographic)
        {
            var start = new Vector3(x * OrthographicSize * aspect, y * OrthographicSize, Near);
            return new(Transform.Position + Vector3.Transform(start, rotation), Vector3.Transform(Vector3.UnitZ, rotation));
        }
        float tan = MathF.Tan(float.DegreesToRadians(FieldOfView) / 2);
        var along = new Vector3(x * tan * aspect, y * tan, 1);
        return new(Transform.Position + Vector3.Transform(along * Near, rotation), Vector3.Normalize(Vector3.Transform(along, rotation)));
    }

    protected override void OnEnabled() => EngineHost.Current.World.Cameras.Add(this);
    protected override void OnDisabled() => EngineHost.Current.World.Cameras.Remove(this);
}
