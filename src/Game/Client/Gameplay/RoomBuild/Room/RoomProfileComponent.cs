using System.Globalization;
using System.Runtime.Serialization;
using Newtonsoft.Json;
using Services.JsonSerialization;
using Services.Profile;

namespace Client.Gameplay.RoomBuild.Room.Profile;

/// <summary>Every room visited so far, and the one shown now. A state or a time written directly into a record waits for the next save.</summary>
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

    /// <summary>The current room must already have a record.</summary>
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
            int max = 0;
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
        bool isCurrentOfA = IsOfThisDevice(args.SourceA) || (!IsOfThisDevice(args.SourceB) && a.Revision > b.Revision);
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

    /// <summary>Repairs damaged numbers. Prices and the order of the rooms depend on them: with wrong ones nothing more could be built.</summary>
    [OnDeserialized]
    void Mend(StreamingContext context)
    {
        foreach (var id in Rooms.Keys.Where(static id => !Enum.IsDefined(id)).ToArray()) Rooms.Remove(id);
        var rooms = Rooms.Values.Where(static room => room is not null).ToArray();
        int most = Enum.GetValues<RoomIdEnum>().Count(static id => id != RoomIdEnum.none);
        foreach (var room in rooms)
        {
            room.BuildStep = Math.Max(1, room.BuildStep);
            if (room.Index < RoomData.FIRST_ROOM_INDEX || room.Index > most)
                room.Index = Enumerable.Range(RoomData.FIRST_ROOM_INDEX, most).First(index => Array.TrueForAll(rooms, other => other.Index != index));
        }
    }
}

/// <summary>One visited room.</summary>
public sealed class RoomData
{
    public const int ABSENT_ROOM_INDEX = -1;
    public const int FIRST_ROOM_INDEX = 1;

    public RoomData() { }

    public RoomData(RoomIdEnum id, int index) => (Id, Index) = (id, index);

    public RoomIdEnum Id { get; private set; }

    /// <summary>The order of first visits.</summary>
    public int Index { get; set; }

    /// <summary>1: nothing is built.</summary>
    public int BuildStep { get; set; } = 1;

    public RoomStateEnum RoomState { get; set; }

    /// <summary>When the wait for the hidden prize began, in Unix seconds. −1: it has not begun; 1: the prize is ready.</summary>
    [JsonMember("lastRechargeTS")]
    public long LastRechargeTimestamp { get; set; } = -1;

    /// <summary>A new record with the further progress of both.</summary>
    public RoomData Merge(RoomData other) => new(Id, Index)
    {
        BuildStep = Math.Max(BuildStep, other.BuildStep),
        RoomState = (RoomStateEnum)Math.Max((int)RoomState, (int)other.RoomState),
        LastRechargeTimestamp = Math.Max(LastRechargeTimestamp, other.LastRechargeTimestamp),
    };

    /// <summary>Takes over all but the id.</summary>
    public void Replace(RoomData other) =>
        (Index, BuildStep, RoomState, LastRechargeTimestamp) = (other.Index, other.BuildStep, other.RoomState, other.LastRechargeTimestamp);

    public string GetSectionAssetName() => $"section_{Id}";

    public override string ToString() =>
        $"RoomData: id = {Id}, index = {Index}, buildStep = {BuildStep}, roomState = {RoomState}, lastRechargeTS = {LastRechargeTimestamp}";
}

/// <summary>One change of room.</summary>
/// <param name="PreviousRoomIndex">−1 when the game starts.</param>
/// <param name="NextRoomIndex">The index of the room entered.</param>
/// <param name="ExitRoomId">The room left; none when the game starts.</param>
/// <param name="NextRoomId">The room entered.</param>
/// <param name="Callback">What <see cref="InvokeCallback"/> runs.</param>
public readonly record struct RoomChangeParams(
    int PreviousRoomIndex, int NextRoomIndex, RoomIdEnum ExitRoomId, RoomIdEnum NextRoomId, Action? Callback = null)
{
    public void InvokeCallback() => Callback?.Invoke();
}

/// <summary>For texts that name the state of a room. Also reads the number that other records hold instead of the name.</summary>
public sealed class RoomStateConverter : JsonConverter<string>
{
    public override string? ReadJson(JsonReader reader, Type objectType, string? existingValue, bool hasExistingValue, JsonSerializer serializer) =>
        reader.TokenType switch
        {
            // A number without a name gives its digits.
            JsonToken.Integer => ((RoomStateEnum)Convert.ToInt32(reader.Value, CultureInfo.InvariantCulture)).ToString(),
            JsonToken.String => (string?)reader.Value,
            JsonToken.Null => null,
            _ => throw new JsonSerializationException($"Unexpected token type {reader.TokenType} when parsing roomType."),
        };

    public override void WriteJson(JsonWriter writer, string? value, JsonSerializer serializer) => writer.WriteValue(value);
}
