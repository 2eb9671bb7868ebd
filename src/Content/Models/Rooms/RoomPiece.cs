using System.Numerics;

namespace Content.Models.Rooms;

/// <summary>
/// One thing to build in a room. Both its looks stand at the same place; where the flag stands while it is broken is measured from there.
/// </summary>
/// <param name="Place">In the room: its floor is y = 0, the middle of the board x = z = 0.</param>
/// <param name="Turn">Degrees about the upright axis.</param>
public sealed record RoomPiece(string Name, Vector3 Place, float Turn, Func<Shape> Finished, Func<Shape> Broken, Vector3 Flag);
