using Client.Gameplay.RoomBuild;

namespace Client.Gameplay.Ringroll.Field;

public sealed record RingrollFieldConfig
{
    public FieldPreset FieldPreset { get; init; } = new();

    /// <summary>All rooms share one board.</summary>
    public FieldPreset GetFieldPreset(RoomIdEnum roomId) => FieldPreset;
}
