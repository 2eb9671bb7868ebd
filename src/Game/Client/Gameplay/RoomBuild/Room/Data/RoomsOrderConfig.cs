namespace Client.Gameplay.RoomBuild.Room.Data;

/// <summary>The way through the rooms. It begins with the room "none", where a new player comes from.</summary>
public sealed record RoomsOrderConfig
{
    RoomIdEnum[]? _rooms;

    /// <summary>Names of <see cref="RoomIdEnum"/> values.</summary>
    public List<string> RoomsOrder { get; init; } = [];

    /// <summary>False when the way does not lead past the room, or ends before.</summary>
    /// <param name="delta">How many rooms further; below zero to go back.</param>
    public bool TryGetNextRoom(RoomIdEnum roomId, int delta, out RoomIdEnum nextRoomId)
    {
        _rooms ??= Parse();
        int from = Array.IndexOf(_rooms, roomId), to = from + delta;
        bool isFound = from >= 0 && to >= 0 && to < _rooms.Length;
        nextRoomId = isFound ? _rooms[to] : RoomIdEnum.none;
        return isFound;
    }

    /// <summary>A misspelt name must not close the way to the other rooms.</summary>
    RoomIdEnum[] Parse()
    {
        var rooms = new List<RoomIdEnum>();
        foreach (string name in RoomsOrder)
            if (Enum.TryParse(name, ignoreCase: true, out RoomIdEnum room)) rooms.Add(room);
            else EngineConsole.Error($"The order of the rooms names \"{name}\", which is none.");
        return [.. rooms];
    }
}
