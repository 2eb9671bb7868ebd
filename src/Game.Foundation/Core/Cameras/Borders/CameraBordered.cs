using System.Numerics;

namespace Core.Cameras.Borders;

/// <summary>A rectangle about the world's middle.</summary>
public sealed class CameraBordered(IBoundsProvider boundsProvider, CameraBordered.Settings settings) : ICameraBordersStrategy
{
    /// <param name="BorderOffset">How far the camera keeps away from the edge of the field.</param>
    public sealed record Settings(Vector2 BorderOffset);

    readonly Vector2 _limit = boundsProvider.GetBounds() - settings.BorderOffset;

    public Vector3 GetBoundedPosition(Vector3 position) =>
        new(Bound(position.X, _limit.X), position.Y, Bound(position.Z, _limit.Y));

    public void Dispose() { }

    static float Bound(float value, float limit) => MathF.Abs(value) > limit ? MathF.CopySign(limit, value) : value;
}
