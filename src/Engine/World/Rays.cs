namespace Engine;

public static class Rays
{
    /// <summary>
    /// Fills the buffer with what the ray meets, nearest first, and answers how many. When there are more than fit, the farthest are left out.
    /// </summary>
    public static int Cast(Ray ray, RayHit[] buffer, float maxDistance = 4000, int layerMask = Layers.All, bool triggers = true)
    {
        int count = 0;
        var colliders = EngineHost.Current.World.Colliders;
        for (int i = 0; i < colliders.Count; i++)
        {
            var collider = colliders[i];
            if ((layerMask & 1 << collider.SceneObject.Layer) == 0 || collider.SceneObject.Layer == Layers.Untouchable) continue;
            if ((collider.IsTrigger && !triggers) || !collider.Hit(ray, out float distance) || distance > maxDistance) continue;

            int place = count;
            while (place > 0 && buffer[place - 1].Distance > distance) place--;
            if (place >= buffer.Length) continue;
            if (count < buffer.Length) count++;
            for (int j = count - 1; j > place; j--) buffer[j] = buffer[j - 1];
            buffer[place] = new(collider, ray.At(distance), distance);
        }
        return count;
    }
}
