using System.Numerics;

namespace Core.Cameras;

public static class CameraUtils
{
    /// <summary>The positions at which a thing of one unit in size would be in view, in the original order.</summary>
    public static List<Vector3> GetActorsInFrustum(Camera camera, IEnumerable<Vector3> positions)
    {
        var clip = camera.View * camera.Projection(Screen.Width / (float)Screen.Height);
        Vector4 x = Column(0), y = Column(1), z = Column(2), w = Column(3);
        // A point is in view where all six are positive.
        Vector4[] planes = [w + x, w - x, w + y, w - y, w + z, w - z];
        return [.. positions.Where(place => Array.TrueForAll(planes, plane => IsBoxInFront(plane, place)))];

        Vector4 Column(int index) => new(clip[0, index], clip[1, index], clip[2, index], clip[3, index]);
    }

    static bool IsBoxInFront(Vector4 plane, Vector3 center)
    {
        var normal = new Vector3(plane.X, plane.Y, plane.Z);
        float reach = 0.5f * Vector3.Dot(Vector3.Abs(normal), Vector3.One);
        return Vector3.Dot(normal, center) + plane.W + reach >= 0;
    }
}
