using System.Numerics;

namespace Engine;

public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => Origin + Direction * distance;

    /// <summary>Where it meets the level plane at this height; false when it runs along it or away from it.</summary>
    public bool TryHitGround(float height, out Vector3 point)
    {
        float distance = (height - Origin.Y) / Direction.Y;
        bool hits = float.IsFinite(distance) && distance >= 0;
        point = hits ? At(distance) : default;
        return hits;
    }
}
