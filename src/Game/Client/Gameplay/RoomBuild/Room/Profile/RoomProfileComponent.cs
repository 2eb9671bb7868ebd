using System.Runtime.Serialization;
using Services.JsonSerialization;
using Services.Profile;
using Services.Storage.Runtime;

namespace Client.Gameplay.RoomBuild.Room.Profile;

/// <summary>Every room visited so far, and the one shown now. A state or a time written into a record goes out with the next save.</summary>
public sealed class RoomProfileComponent() : ProfileComponent(ProfileComponentTypeEnum.Rooms)
{
    [JsonMember("rooms")] Dictionary<RoomIdEnum, RoomData>? _rooms;
    [JsonMember("currentRoomId")] RoomIdEnum _currentRoomId;

    public RoomProfileComponent(Dictionary<RoomIdEnum, RoomData> rooms, RoomIdEnum currentRoomId) : this() =>
        (_rooms, _currentRoomId) = (rooms, currentRoomId);

    public Dictionary<RoomIdEnum, RoomData> Rooms => _rooms ??= [];

    /// <summary>None until the first room is chosen.</summary>
    public RoomIdEnum CurrentRoomId
    {
        get => _currentRoomId;
        set
        {
            _currentRoomId = value;
            IncrementRevision();
        }
    }

    public RoomData? CurrentRoom => Rooms.GetValueOrDefault(CurrentRoomId);

    /// <summary>The current room needs its record first.</summary>
    public int CurrentRoomStep
    {
        get => Rooms[CurrentRoomId].BuildStep;
        set
        {
            Rooms[CurrentRoomId].BuildStep = value;
            IncrementRevision();
        }
    }

    /// <summary>Also the player's progress level.</summary>
    public int MaxAvailableRoomIndex
    {
        get
        {
            var max = 0;
            foreach (var room in Rooms.Values) max = Math.Max(max, room.Index);
            return Rooms.Count == 0 ? RoomData.FIRST_ROOM_INDEX : max;
        }
    }

    public string CurrentProgressInfo => $"[CurrentRoomId: {CurrentRoomId}, CurrentRoomStep: {CurrentRoom?.BuildStep}]";

    public void InitRoomId(RoomIdEnum roomId) => CurrentRoomId = roomId;

    protected override ProfileComponent MergeData(ProfileComponentMergeParams args)
    {
        var (a, b) = ((RoomProfileComponent)args.ComponentA, (RoomProfileComponent)args.ComponentB);
        var rooms = new Dictionary<RoomIdEnum, RoomData>();
        foreach (var id in Enum.GetValues<RoomIdEnum>())
        {
            var (roomA, roomB) = (a.Rooms.GetValueOrDefault(id), b.Rooms.GetValueOrDefault(id));
            if ((roomB is null ? roomA : roomA?.Merge(roomB) ?? roomB) is { } room) rooms.Add(id, room);
        }
        var isCurrentOfA = IsOfThisDevice(args.SourceA) || (!IsOfThisDevice(args.SourceB) && a.Revision > b.Revision);
        var merged = new RoomProfileComponent(rooms, isCurrentOfA ? a.CurrentRoomId : b.CurrentRoomId);
        merged.IncrementRevision();
        return merged;
    }

    protected override void ReplaceData(ProfileComponent otherComponent)
    {
        if (otherComponent is not RoomProfileComponent other) return;
        foreach (var (id, room) in other.Rooms)
        {
            if (Rooms.TryGetValue(id, out var own)) own.Replace(room);
            else Rooms.Add(id, room);
        }
        _currentRoomId = other.CurrentRoomId;
    }

    public override string ToString() =>
        $"[RoomProfileComponent: rooms: {string.Concat(Rooms.Select(room => $"[{room.Key}:{room.Value}]  |  "))}, "
        + $"currentRoomId: {CurrentRoomId} {base.ToString()}]";

    /// <summary>Prices follow from the numbers of a room: with damaged ones it could never be built further.</summary>
    [OnDeserialized]
    void Mend(StreamingContext context)
    {
        var rooms = Rooms.Values.Where(static room => room is not null).ToArray();
        int most = Enum.GetValues<RoomIdEnum>().Count(static id => id != RoomIdEnum.none);
        foreach (var room in rooms)
        {
            room.BuildStep = Math.Max(1, room.BuildStep);
            if (room.Index < RoomData.FIRST_ROOM_INDEX || room.Index > most)
                room.Index = Enumerable.Range(RoomData.FIRST_ROOM_INDEX, most).First(index => Array.TrueForAll(rooms, other => other.Index != index));
        }
    }

    static bool IsOfThisDevice(DataSourceEnum source) => source is DataSourceEnum.Local or DataSourceEnum.Merged;
}
