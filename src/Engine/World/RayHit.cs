using System.Numerics;

namespace Engine;

/// <summary>Where a ray met a collider; the default one is a miss.</summary>
public readonly record struct RayHit(BoxCollider? Collider, Vector3 Point, float Distance)
{
    public SceneObject? SceneObject => Collider.Exists() ? Collider.SceneObject : null;
}
