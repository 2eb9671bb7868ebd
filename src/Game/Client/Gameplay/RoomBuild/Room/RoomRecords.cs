using Client.Gameplay.RoomBuild.Room.Data;
using Client.Gameplay.RoomBuild.Room.Profile;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.RoomBuild.Room;

/// <summary>What the player has reached in each room, next to what is configured for it.</summary>
public sealed class RoomRecords(IProfileService profileService, IConfigProxy<RoomPresetsConfig> presets, IConfigProxy<RoomsOrderConfig> order)
{
    public RoomProfileComponent Saved => profileService.GetProfileComponent<RoomProfileComponent>();

    /// <summary>A new player is put into the first room.</summary>
    public RoomIdEnum CurrentId
    {
        get
        {
            var saved = Saved;
            if (saved.CurrentRoomId == RoomIdEnum.none && TryGetNext(RoomIdEnum.none, 1, out var first)) saved.InitRoomId(first);
            return saved.CurrentRoomId;
        }
        set => Saved.CurrentRoomId = value;
    }

    public RoomData Current => Get(CurrentId);
    public RoomConfig? CurrentConfig => GetConfig(CurrentId);

    /// <summary>The one with the highest index; none for a new player.</summary>
    public RoomIdEnum LatestId => Saved.Rooms.Values.MaxBy(static room => room.Index)?.Id ?? RoomIdEnum.none;

    public bool IsCurrentComplete => CurrentConfig is { } config && Current.BuildStep >= config.MaxBuildStep;

    public int BuildStepsLeft
    {
        get
        {
            int left = 0;
            for (int place = 1; TryGetNext(RoomIdEnum.none, place, out var room); place++)
                if (GetConfig(room) is { } config) left += Math.Max(0, config.MaxBuildStep - (Saved.Rooms.GetValueOrDefault(room) ?? new()).BuildStep);
            return left;
        }
    }

    /// <summary>Stores a record for a room that has none yet, with the next free index.</summary>
    public RoomData Get(RoomIdEnum roomId)
    {
        var rooms = Saved.Rooms;
        if (rooms.TryGetValue(roomId, out var room)) return room;
        room = new(roomId, rooms.Count + 1);
        if (roomId != RoomIdEnum.none) rooms.Add(roomId, room);
        return room;
    }

    public int GetIndex(RoomIdEnum roomId) => roomId == RoomIdEnum.none ? 0 : Get(roomId).Index;

    public RoomIdEnum GetIdByIndex(int roomIndex)
    {
        foreach (var (id, room) in Saved.Rooms)
            if (room.Index == roomIndex) return id;
        return RoomIdEnum.none;
    }

    public RoomConfig? GetConfig(RoomIdEnum roomId) => presets.Config?.GetRoomConfig(roomId);

    public bool TryGetNext(RoomIdEnum roomId, int delta, out RoomIdEnum nextRoomId)
    {
        nextRoomId = RoomIdEnum.none;
        return order.Config?.TryGetNextRoom(roomId, delta, out nextRoomId) == true;
    }

    public void ChangeCounter(RegistryKeyEnum key) => profileService.GetProfileComponent<RegistryProfileComponent>().ChangeInt(key.ToString(), 1);
}
