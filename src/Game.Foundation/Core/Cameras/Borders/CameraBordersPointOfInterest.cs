using System.Numerics;
using Core.Utilities;

namespace Core.Cameras.Borders;

/// <summary>A circle about a thing.</summary>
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
