namespace Client.Gameplay.RoomBuild.Room.Data;

public sealed record RoomPresetsConfig
{
    public Dictionary<RoomIdEnum, RoomConfig> RoomPresets { get; init; } = [];

    public RoomConfig? GetRoomConfig(RoomIdEnum roomId) => RoomPresets.GetValueOrDefault(roomId);
}
