using System.Numerics;
using Core.Utilities;

namespace Core.Cameras;

/// <summary>Keeps the camera inside an area.</summary>
public interface ICameraBordersStrategy : IDisposable
{
    Vector3 GetBoundedPosition(Vector3 position);
}

public interface IBoundsProvider
{
    /// <summary>Half the size of the field on the ground, along x and z.</summary>
    Vector2 GetBounds();
}

public interface IPointOfInterest
{
    /// <summary>Null while there is none.</summary>
    Vector3? GetPointOfInterest();
}

/// <summary>No border at all.</summary>
public sealed class CameraBordersStrategyPlaceholder : ICameraBordersStrategy
{
    public Vector3 GetBoundedPosition(Vector3 position) => position;
    public void Dispose() { }
}

/// <summary>Always makes the placeholder: so far, the bounds of the move parameters are enough for every mode.</summary>
public sealed class CameraBordersStrategyFactory
{
    public ICameraBordersStrategy Create() => new CameraBordersStrategyPlaceholder();
}

/// <summary>A rectangle around the world's origin.</summary>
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

/// <summary>A circle around a point of interest.</summary>
public sealed class CameraBordersPointOfInterest(IPointOfInterest pointOfInterest, CameraBordersPointOfInterest.Settings settings) : ICameraBordersStrategy
{
    public sealed record Settings(float Radius);

    public Vector3 GetBoundedPosition(Vector3 position)
    {
        if (pointOfInterest.GetPointOfInterest() is not { } point) return position;
        var away = position.ToVector2XZ() - point.ToVector2XZ();
        float distance = away.Length();
        return distance <= settings.Radius ? position : (point.ToVector2XZ() + away * (settings.Radius / distance)).ToVector3XNY(position.Y);
    }

    public void Dispose() { }
}
