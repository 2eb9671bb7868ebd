using System.Numerics;

namespace Content.Models.Rooms;

/// <summary>
/// One thing to build in a room. It stands in the same place, broken or finished. The place of the flag on the broken one is relative to that.
/// </summary>
/// <param name="Place">In the room: its floor is y = 0, the middle of the board x = z = 0. The board and its cloth need the square up to 6.3.</param>
/// <param name="Turn">Degrees about the upright axis.</param>
public sealed record RoomPiece(string Name, Vector3 Place, float Turn, Func<Shape> Finished, Func<Shape> Broken, Vector3 Flag)
{
    /// <summary>How the finished piece comes when it is built.</summary>
    public Arrival Arrival { get; init; }

    /// <summary>Its light comes from a lamp or a fire.</summary>
    public bool Flickers { get; init; }

    /// <summary>Parts of the finished piece that follow it, one after the other.</summary>
    public IReadOnlyList<Func<Shape>> Followers { get; init; } = [];

    /// <summary>
    /// Worn spots on the walls or the floor around it, shown until it is built. Their places are relative to the middle of the room.
    /// </summary>
    public Func<Shape>? Wear { get; init; }

    /// <summary>
    /// Decoration that appears when it is built, one part after the other. These places are relative to the middle of the room too.
    /// </summary>
    public IReadOnlyList<Func<Shape>> Decor { get; init; } = [];

    /// <summary>The finished piece with all its parts.</summary>
    public Shape Whole() => Finished().Add(Followers.Select(part => part()));
}

public enum Arrival
{
    /// <summary>Pops up out of nothing.</summary>
    Grows,

    /// <summary>Heavy things: from above, with a bounce.</summary>
    Falls,

    /// <summary>Along the wall behind it.</summary>
    Slides,
}
