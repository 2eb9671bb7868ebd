using System.Numerics;

namespace Engine;

/// <summary>What a ball touches where it lies, or on its way.</summary>
public static class Spheres
{
    /// <summary>Fills the buffer with colliders that the ball touches, and returns how many. What doesn't fit is left out.</summary>
    public static int Overlap(Vector3 center, float radius, BoxCollider[] buffer, int layerMask = Layers.All)
    {
        int count = 0;
        foreach (var collider in EngineHost.Current.World.Colliders)
        {
            if (count == buffer.Length) break;
            if (Rays.CanHit(collider, layerMask) && Vector3.Distance(center, collider.NearestTo(center)) <= radius) buffer[count++] = collider;
        }
        return count;
    }

    /// <summary>
    /// Rolls the ball along the ray, whose direction has length one, and fills the buffer as <see cref="Rays.Cast"/> does.
    /// A hit's distance is how far the ball has come then.
    /// </summary>
    public static int Cast(Ray ray, float radius, RayHit[] buffer, float maxDistance, int layerMask = Layers.All)
    {
        int count = 0;
        foreach (var collider in EngineHost.Current.World.Colliders)
            if (Rays.CanHit(collider, layerMask) && FindTouch(ray, radius, collider, maxDistance) is { } distance)
                Rays.Insert(buffer, ref count, new(collider, collider.NearestTo(ray.At(distance)), distance));
        return count;
    }

    /// <summary>The gap to a box first shrinks, then grows: this finds the smallest gap, and then the first touch before it.</summary>
    static float? FindTouch(Ray ray, float radius, BoxCollider collider, float maxDistance)
    {
        const int steps = 48;
        float near = 0, far = maxDistance;
        for (int i = 0; i < steps; i++)
        {
            float third = (far - near) / 3;
            if (GapAt(near + third) < GapAt(far - third)) far -= third;
            else near += third;
        }
        if (GapAt(far) > radius) return null;
        if (GapAt(0) <= radius) return 0;
        near = 0;
        for (int i = 0; i < steps; i++)
        {
            float middle = (near + far) / 2;
            if (GapAt(middle) > radius) near = middle;
            else far = middle;
        }
        return far;

        float GapAt(float distance) => Vector3.Distance(ray.At(distance), collider.NearestTo(ray.At(distance)));
    }
}
