using Services.JsonSerialization;

namespace Client.Gameplay.RoomBuild.Room.Profile;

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
    public int LastRechargeTimestamp { get; set; } = -1;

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
