using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.RoomBuild;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Field;

public sealed record RingrollFieldConfig : ICheckedConfig
{
    public FieldPreset FieldPreset { get; init; } = new();

    public string? Fault =>
        FieldPreset is { GridX: > 2, GridY: > 2 } board && board.SlotsCount >= 2 * (board.GridX + board.GridY) - 4 && !board.SlotConfigs.Contains(null)
            ? null
            : "lacks slots for its ring";

    /// <summary>All rooms share one board.</summary>
    public FieldPreset GetFieldPreset(RoomIdEnum roomId) => FieldPreset;
}

/// <summary>The board: a ring of slots around a square. The ring needs 2 × (GridX + GridY) − 4 records, with corner records at its corners.</summary>
public sealed record FieldPreset
{
    public int GridX { get; init; }
    public int GridY { get; init; }

    /// <summary>The square inside the ring.</summary>
    public float FieldSizeX { get; init; }

    public float FieldSizeZ { get; init; }

    /// <summary>How far the ring reaches out of the square.</summary>
    public float SlotSizeMax { get; init; }

    /// <summary>In ring order.</summary>
    public RingrollSlotConfig[] SlotConfigs { get; init; } = [];

    public int SlotsCount => SlotConfigs.Length;

    public RingrollSlotConfig GetSlotConfig(int index) => SlotConfigs[index];
}
