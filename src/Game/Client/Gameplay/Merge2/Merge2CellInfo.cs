namespace Client.Gameplay.Merge2;

/// <summary>Where one kind of item is to be found.</summary>
public sealed class Merge2CellInfo(M2ContentEnum contentType)
{
    public M2ContentEnum ContentType => contentType;
    public int FreeOnFieldCellsCount { get; set; }

    /// <summary>Under a block that can be broken.</summary>
    public int BreakableCellsCount { get; set; }

    public int ReadyToDrop { get; set; }
}
