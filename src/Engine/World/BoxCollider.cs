using System.Numerics;

namespace Engine;

/// <summary>A box that rays can hit; it moves, turns and scales with its object.</summary>
public sealed class BoxCollider : Component
{
    public Vector3 Center { get; set; }
    public Vector3 Size { get; set; } = Vector3.One;

    /// <summary>Casts can leave triggers out.</summary>
    public bool IsTrigger { get; set; } = true;

    /// <summary>How far along the ray it is hit.</summary>
    public bool Hit(Ray ray, out float distance)
    {
        distance = 0;
        if (!Matrix4x4.Invert(Transform.ToWorld, out var toLocal)) return false;
        var origin = Vector3.Transform(ray.Origin, toLocal) - Center;
        // Not normalised, so that the distance along it is the one in the world.
        var direction = Vector3.TransformNormal(ray.Direction, toLocal);
        float enter = 0, leave = float.PositiveInfinity;
        for (int axis = 0; axis < 3; axis++)
        {
            float half = Size[axis] / 2;
            if (MathF.Abs(direction[axis]) < 1e-9f)
            {
                if (MathF.Abs(origin[axis]) > half) return false;
                continue;
            }
            float a = (-half - origin[axis]) / direction[axis], b = (half - origin[axis]) / direction[axis];
            enter = MathF.Max(enter, MathF.Min(a, b));
            leave = MathF.Min(leave, MathF.Max(a, b));
        }
        distance = enter;
        return enter <= leave;
    }

    /// <summary>The nearest point of the box; the point itself when it lies inside. Exact unless the object is stretched unevenly.</summary>
    public Vector3 NearestTo(Vector3 point)
    {
        if (!Matrix4x4.Invert(Transform.ToWorld, out var toLocal)) return Transform.Position;
        var local = Vector3.Clamp(Vector3.Transform(point, toLocal), Center - Size / 2, Center + Size / 2);
        return Transform.ToWorldPoint(local);
    }

    protected override void OnEnabled() => EngineHost.Current.World.Colliders.Add(this);
    protected override void OnDisabled() => EngineHost.Current.World.Colliders.Remove(this);
}
