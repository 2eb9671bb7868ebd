using System.Numerics;
using Core.RandomValues;

namespace Core.Grids;

/// <summary>Random places on a square. With a border above 0 they keep away from the earlier ones.</summary>
public sealed class GridHelper(Vector2Int size, IRandomService randomService, int border)
{
    readonly bool[,] _grid = new bool[size.X, size.Y];
    readonly Vector2 _cellSize = Vector2.One / size.ToVector();

    /// <summary>
    /// x and y run from -0.5 to 0.5. z is smaller for places further up, so that it can serve as the drawing order. When every cell is taken, all are
    /// free again.
    /// </summary>
    public Vector3 GetNextNormalizedCoord()
    {
        if (!_grid.Cast<bool>().Contains(false)) Array.Clear(_grid);
        int column, row;
        do (column, row) = (randomService.NextIntInRange(0, size.X), randomService.NextIntInRange(0, size.Y));
        while (_grid[column, row]);

        if (border > 0)
            for (int x = Math.Max(0, column - border); x <= Math.Min(size.X - 1, column + border); x++)
                for (int y = Math.Max(0, row - border); y <= Math.Min(size.Y - 1, row + border); y++) _grid[x, y] = true;

        var place = new Vector2(column, row) * _cellSize - new Vector2(0.5f)
            + new Vector2(randomService.NextFloatInRange(0, _cellSize.X), randomService.NextFloatInRange(0, _cellSize.Y));
        int cells = size.X * size.Y;
        return new(place, (float)(cells - (size.X - column) - row * size.X) / cells);
    }
}
