using Client.Gameplay.Tower;
using Engine;

namespace Players;

/// <summary>Sees what a player of the tower looks at.</summary>
public static class TowerEye
{
    /// <summary>Idle slices wait in their pool, high above the world.</summary>
    const float WorldTop = 50;

    /// <summary>The slices that can be seen, also those that fall.</summary>
    public static TowerSliceContainerView[] Slices(Scene scene) =>
        [.. scene.Objects.Where(static thing => thing is { IsDestroyed: false, ActiveInTree: true, Transform.Position.Y: < WorldTop })
            .Select(static thing => thing.Get<TowerSliceContainerView>()).OfType<TowerSliceContainerView>()];

    /// <summary>How far the moving slice is from the place where it would lie exactly on the tower, along its way.</summary>
    public static float? Offset(Scene scene)
    {
        var highest = Slices(scene).Where(static slice => !slice.Body.IsFalling)
            .OrderByDescending(static slice => slice.Transform.Position.Y).Take(2).ToArray();
        if (highest.Length < 2) return null;
        var away = highest[0].Transform.Position - highest[1].Transform.Position;
        return MathF.Abs(away.X) > MathF.Abs(away.Z) ? away.X : away.Z;
    }
}
