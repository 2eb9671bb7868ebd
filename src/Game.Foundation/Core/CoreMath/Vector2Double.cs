using System.Numerics;

namespace Core.CoreMath;

public struct Vector2Double(double newX, double newY)
{
    public double x = newX;
    public double y = newY;

    public readonly double[] ToDoubleArray() => [x, y];
    public readonly Vector2 ToVector2() => new((float)x, (float)y);
    public readonly Vector3 ToVector3() => new((float)x, (float)y, 0);

    public static implicit operator Vector2(Vector2Double value) => value.ToVector2();

    public override readonly string ToString() => $"[ {x} : {y} ]";
}
