namespace Content.Models.Rooms;

public static class RoomDesigns
{
    /// <summary>In the order in which they are played.</summary>
    public static readonly IReadOnlyList<RoomDesign> All =
    [
        JapanRoom.Design, IndianRoom.Design, MedievalRoom.Design, VintageRoom.Design, NewYorkRoom.Design, SimRoom.Design, BarRoom.Design, ChristmasRoom.Design,
        BeachRoom.Design, RecordRoom.Design,
    ];

    /// <summary>Those that can be played: a room is complete when its locks have their places.</summary>
    public static readonly IReadOnlyList<RoomDesign> Playable = [.. All.Where(design => design.Locks.Count > 0)];
}
