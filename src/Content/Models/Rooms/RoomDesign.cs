using System.Numerics;

namespace Content.Models.Rooms;

/// <summary>A room as the player finds it and as it will be.</summary>
/// <param name="Shell">Floor, walls and the cloth under the board.</param>
/// <param name="Pieces">
/// In the order in which they are built. The camera stays with the last one until the reward is taken: its flag belongs near the line from the back
/// corner to the front one, or the finished room is cut off.
/// </param>
public sealed record RoomDesign(string Name, Func<Shape> Shell, IReadOnlyList<RoomPiece> Pieces)
{
    /// <summary>Height of the floor in the world. The slots of the board lie just below 0.</summary>
    public const float Floor = -1.35f;

    /// <summary>Half the width of every room; the two back walls stand at x = -Reach and z = +Reach.</summary>
    public const float Reach = 10.4f;

    public const float WallHeight = 11;

    /// <summary>Multiplies the usual colour of the sun. The direction of the light is the same in every room.</summary>
    public Vector3 SunTint { get; init; } = Vector3.One;

    public Vector3 SkyTint { get; init; } = Vector3.One;

    /// <summary>
    /// The locks that have to be opened with keys, each with the number of its step. A new room is at step 1; pieces and locks follow in order.
    /// </summary>
    public IReadOnlyList<(int Step, Vector3 Place)> Locks { get; init; } = [];

    /// <summary>Where a hidden prize can stand once the room is finished.</summary>
    public IReadOnlyList<Vector3> PrizePlaces { get; init; } = [];

    /// <summary>The lower and the upper colour behind the room, when it is seen from afar.</summary>
    public (uint Bottom, uint Top) Backdrop { get; init; } = (0xFFC9B8, 0x8E9BEA);

    public WorldLight MakeLight()
    {
        var light = new WorldLight { BackdropBottom = Color.Of(Backdrop.Bottom), BackdropTop = Color.Of(Backdrop.Top) };
        light.Sun *= SunTint;
        light.Sky *= SkyTint;
        return light;
    }
}
