using Services.Configuration;

namespace Client.Gameplay.Merge2.Merge2Field;

public sealed record M2FieldConfig : ICheckedConfig
{
    public int CellsCountX { get; init; }
    public int CellsCountZ { get; init; }
    public float HoldItemHeight { get; init; }
    public float HoldItemLerpSpeed { get; init; }

    /// <summary>The <see cref="M2CellBlockLevelEnum"/> of the blocked cells nearest to the open ones.</summary>
    public int StartBlockType { get; init; }

    /// <summary>Seconds.</summary>
    public float HoldToStartDragTime { get; init; }

    public string? Fault => CellsCountX > 0 && CellsCountZ > 0 ? null : "has no cells";

    public override string ToString() => $"Config: {CellsCountX}x{CellsCountZ}";
}
