namespace Content.Models.Rooms;

/// <summary>A room as the player finds it and as it will be.</summary>
/// <param name="Shell">Floor, walls and the cloth under the board.</param>
/// <param name="Pieces">In the order in which they are built.</param>
public sealed record RoomDesign(string Name, Func<Shape> Shell, IReadOnlyList<RoomPiece> Pieces)
{
    /// <summary>Height of the floor in the world: the slots of the board lie at 0.</summary>
    public const float Floor = -1.35f;

    /// <summary>Half the width of every room; the two back walls stand at x = -Reach and z = +Reach.</summary>
    public const float Reach = 10.4f;
}
