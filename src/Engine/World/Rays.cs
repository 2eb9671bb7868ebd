namespace Engine;

public static class Rays
{
    /// <summary>
    /// Fills the buffer with what the ray meets, nearest first, and returns how many. When there are more than fit, the farthest are left out.
    /// </summary>
    public static int Cast(Ray ray, RayHit[] buffer, float maxDistance = 4000, int layerMask = Layers.All, bool triggers = true)
    {
        int count = 0;
        var colliders = EngineHost.Current.World.Colliders;
        for (int i = 0; i < colliders.Count; i++)
        {
            var collider = colliders[i];
            if (!CanHit(collider, layerMask) || (collider.IsTrigger && !triggers)) continue;
            if (collider.Hit(ray, out float distance) && distance <= maxDistance) Insert(buffer, ref count, new(collider, ray.At(distance), distance));
        }
        return count;
    }

    internal static bool CanHit(BoxCollider collider, int layerMask) =>
        collider.SceneObject.Layer is var layer && layer != Layers.Untouchable && (layerMask & 1 << layer) != 0;

    internal static void Insert(RayHit[] buffer, ref int count, RayHit hit)
    {
        int place = count;
        while (place > 0 && buffer[place - 1].Distance > hit.Distance) place--;
        if (place >= buffer.Length) return;
        if (count < buffer.Length) count++;
        for (int i = count - 1; i > place; i--) buffer[i] = buffer[i - 1];
        buffer[place] = hit;
    }
}
