using System.Numerics;

namespace Engine;

/// <summary>A pair of whole numbers: cells of a grid, sizes in pixels.</summary>
public readonly record struct Vector2Int(int X, int Y)
{
    public static Vector2Int operator +(Vector2Int a, Vector2Int b) => new(a.X + b.X, a.Y + b.Y);
    public static Vector2Int operator -(Vector2Int a, Vector2Int b) => new(a.X - b.X, a.Y - b.Y);
    public Vector2 ToVector() => new(X, Y);
}
