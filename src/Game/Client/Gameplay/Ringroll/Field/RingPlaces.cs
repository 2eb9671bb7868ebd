using System.Numerics;

namespace Client.Gameplay.Ringroll.Field;

/// <summary>Where the ring's places lie: on the border of a grid, around the square inside, relative to the board.</summary>
sealed class RingPlaces(Func<FieldPreset> preset)
{
    /// <summary>In ring order: clockwise from the bottom left corner.</summary>
    public static IEnumerable<(int X, int Y, SideEnum Side, Vector2 Direction)> Around(int gridX, int gridY)
    {
        int right = gridX - 1, top = gridY - 1;
        yield return (0, 0, SideEnum.BottomLeft, -Vector2.UnitY);
        for (int y = 1; y < top; y++) yield return (0, y, SideEnum.Left, -Vector2.UnitX);
        yield return (0, top, SideEnum.TopLeft, -Vector2.UnitX);
        for (int x = 1; x < right; x++) yield return (x, top, SideEnum.Top, Vector2.UnitY);
        yield return (right, top, SideEnum.TopRight, Vector2.UnitY);
        for (int y = top - 1; y > 0; y--) yield return (right, y, SideEnum.Right, Vector2.UnitX);
        yield return (right, 0, SideEnum.BottomRight, Vector2.UnitX);
        for (int x = right - 1; x > 0; x--) yield return (x, 0, SideEnum.Bottom, -Vector2.UnitY);
    }

    /// <summary>Width along the side, height, and depth away from the board.</summary>
    public Vector3 SizeOf(SideEnum side)
    {
        var board = preset();
        return side switch
        {
            SideEnum.Left or SideEnum.Right => new(board.FieldSizeZ / (board.GridY - 2), 1, board.SlotSizeMax),
            SideEnum.Bottom or SideEnum.Top => new(board.FieldSizeX / (board.GridX - 2), 1, board.SlotSizeMax),
            _ => new(board.SlotSizeMax, 1, board.SlotSizeMax),
        };
    }

    public Vector3 CenterOf(int x, int y, SideEnum side)
    {
        var board = preset();
        float width = SizeOf(side).X, outX = (board.FieldSizeX + board.SlotSizeMax) / 2, outZ = (board.FieldSizeZ + board.SlotSizeMax) / 2;
        float alongX = (x - 0.5f) * width - board.FieldSizeX / 2, alongZ = (y - 0.5f) * width - board.FieldSizeZ / 2;
        return side switch
        {
            SideEnum.Left => new(-outX, 0, alongZ),
            SideEnum.Right => new(outX, 0, alongZ),
            SideEnum.Bottom => new(alongX, 0, -outZ),
            SideEnum.Top => new(alongX, 0, outZ),
            SideEnum.BottomLeft => new(-outX, 0, -outZ),
            SideEnum.TopLeft => new(-outX, 0, outZ),
            SideEnum.BottomRight => new(outX, 0, -outZ),
            _ => new(outX, 0, outZ),
        };
    }
}

/// <summary>Where in the ring a slot lies.</summary>
public enum SideEnum
{
    Right = 0,
    Left = 1,
    Bottom = 2,
    Top = 3,
    BottomLeft = 4,
    TopLeft = 5,
    BottomRight = 6,
    TopRight = 7,
}
