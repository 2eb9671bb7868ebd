namespace Client.Gameplay.Merge2.Merge2Field;

/// <summary>How a level's field looks at its start.</summary>
public sealed class M2LevelConfig
{
    M2Cells? _data;

    public M2LevelConfig() { }

    public M2LevelConfig(int[] cells) => Cells = cells;

    /// <summary>Two numbers for each cell: its <see cref="M2BlockGroupEnum"/>, then its <see cref="M2ContentEnum"/>.</summary>
    public int[] Cells { get; private set; } = [];

    /// <summary>Blocked cells without an item start open and don't count.</summary>
    public int BlocksCount => (_data ??= ToData()).BlocksCount;

    /// <summary>New cells for a new game of this level.</summary>
    public M2Cells ToData()
    {
        var cells = new M2Cells(
            [.. Cells.Where((_, index) => index % 2 == 1)],
            [.. Cells.Where((_, index) => index % 2 == 0)]);
        cells.SyncContentAndBlocks();
        return cells;
    }
}
