namespace Content.Models.Rooms;

public static class RoomDesigns
{
    /// <summary>In the order in which they are played.</summary>
    public static readonly IReadOnlyList<RoomDesign> All =
    [
        JapanRoom.Design, IndianRoom.Design, MedievalRoom.Design, VintageRoom.Design, NewYorkRoom.Design, SimRoom.Design, BarRoom.Design, ChristmasRoom.Design,
        BeachRoom.Design, RecordRoom.Design,
    ];

    /// <summary>The rooms that can be played. A design without locks is not finished yet.</summary>
    public static readonly IReadOnlyList<RoomDesign> Playable = [.. All.Where(design => design.Locks.Count > 0)];
}
