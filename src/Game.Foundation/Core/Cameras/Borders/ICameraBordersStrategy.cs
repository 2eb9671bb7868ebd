using System.Numerics;

namespace Core.Cameras.Borders;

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
