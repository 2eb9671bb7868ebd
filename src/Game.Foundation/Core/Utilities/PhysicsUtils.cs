using System.Numerics;

namespace Core.Utilities;

/// <summary>What lies under a ray. Without layer names, all layers that rays can hit count.</summary>
public static class PhysicsUtils
{
    static readonly RayHit[] NearestHit = new RayHit[1];

    /// <summary>The nearest hit, or an empty one.</summary>
    public static RayHit RaycastObject(Ray targetRay, float distance, params ReadOnlySpan<string> layers) =>
        Rays.Cast(targetRay, NearestHit, distance, Layers.Mask(layers)) > 0 ? NearestHit[0] : default;

    /// <summary>Fills the buffer with the hits, nearest first, and returns how many there are.</summary>
    public static int RaycastObjectsNonAlloc(Ray targetRay, float distance, RayHit[] buffer, string[]? layers = null, bool triggers = true) =>
        Rays.Cast(targetRay, buffer, distance, Layers.Mask(layers), triggers);

    /// <inheritdoc cref="RaycastObjectsNonAlloc(Ray, float, RayHit[], string[], bool)"/>
    public static int RaycastObjectsNonAlloc(Ray targetRay, RayHit[] buffer, float distance, int layerMask, bool triggers = true) =>
        Rays.Cast(targetRay, buffer, distance, layerMask, triggers);

    /// <summary>Every hit in an array of its own, nearest first.</summary>
    public static RayHit[] RaycastAll(Ray ray, float distance)
    {
        var hits = new RayHit[8];
        int count;
        while ((count = Rays.Cast(ray, hits, distance)) == hits.Length) hits = new RayHit[hits.Length * 2];
        return hits[..count];
    }

    /// <summary>Fills the buffer with what a ball of this radius touches.</summary>
    public static void CheckInRadiusNonAlloc(Vector3 position, float radius, BoxCollider[] buffer, int mask) =>
        Spheres.Overlap(position, radius, buffer, mask);

    /// <summary>Fills the buffer with what a ball meets on its way, nearest first.</summary>
    public static void CheckInDirectionNonAlloc(Vector3 origin, Vector3 direction, float radius, float distance, RayHit[] buffer, int mask) =>
        Spheres.Cast(new(origin, Vector3.Normalize(direction)), radius, buffer, distance, mask);

    /// <summary>Where the ray meets the ground; the origin when it does not.</summary>
    public static Vector3 RayToGroundWorldCoords(Ray ray) => ray.TryHitGround(0, out var point) ? point : Vector3.Zero;

    /// <summary>Of these hits, the one on the named layers that is nearest to a point, or an empty one.</summary>
    public static RayHit GetRaycastedObjectByLayer(ReadOnlySpan<RayHit> hoverRaycastResultsAll, ReadOnlySpan<string> layersNames, Vector3 relativeTo)
    {
        int mask = Layers.Mask(layersNames);
        RayHit nearest = default;
        foreach (var hit in hoverRaycastResultsAll)
        {
            if (hit.SceneObject is not { } found || (mask & 1 << found.Layer) == 0) continue;
            if (nearest.Collider is null || Vector3.DistanceSquared(hit.Point, relativeTo) <= Vector3.DistanceSquared(nearest.Point, relativeTo)) nearest = hit;
        }
        return nearest;
    }

    /// <summary>The highest point of the named layers straight above or below the place; the origin when there is none.</summary>
    public static Vector3 GetGroundedPosition(Vector3 pos, params ReadOnlySpan<string> layers)
    {
        const float reach = 200;
        return RaycastObject(new(pos + new Vector3(0, reach, 0), -Vector3.UnitY), 2 * reach, layers).Point;
    }

    /// <summary>Lets all parts of a thing fall, or holds them where they are. While they are held, rays don't hit them.</summary>
    /// <param name="dragMove">How much of its speed a falling part loses in a second.</param>
    public static void SetRagdollEnabled(SceneObject target, bool state, float dragMove)
    {
        List<FallingBody> bodies = [];
        List<BoxCollider> colliders = [];
        target.GetAllInChildren(bodies);
        target.GetAllInChildren(colliders);
        foreach (var body in bodies) (body.IsFalling, body.Drag) = (state, dragMove);
        foreach (var collider in colliders) collider.Enabled = state;
    }

    /// <summary>An invisible box that catches the pointer.</summary>
    public static BoxCollider GetColliderPlane(string name, Vector3 size, Transform root, int layer)
    {
        var plane = new SceneObject(name) { Layer = layer };
        plane.Transform.SetParent(root);
        return plane.Add(new BoxCollider { Size = size });
    }
}
