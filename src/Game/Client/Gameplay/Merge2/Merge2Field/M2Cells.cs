using Services.JsonSerialization;

namespace Client.Gameplay.Merge2.Merge2Field;

/// <summary>The saved field, in index order: x outer, z inner.</summary>
public sealed class M2Cells
{
    public M2Cells() { }

    public M2Cells(int[] contents, int[] blocks) => (Contents, Blocks) = (contents, blocks);

    public M2Cells(M2Cells other) : this([.. other.Contents], [.. other.Blocks]) { }

    /// <summary>Raised with the cell's index whenever its item is set, even to the same one.</summary>
    public event Action<int>? ContentChanged;

    /// <summary>Numbers of <see cref="M2ContentEnum"/>.</summary>
    public int[] Contents { get; private set; } = [];

    /// <summary>Numbers of <see cref="M2BlockGroupEnum"/>.</summary>
    public int[] Blocks { get; private set; } = [];

    public bool IsEmpty => Contents is not { Length: > 0 };
    public int CellsCount => Contents.Length;
    public int BlocksCount => Blocks.Count(group => group == (int)M2BlockGroupEnum.Blocked);

    public void SetContent(int index, M2ContentEnum item)
    {
        Contents[index] = (int)item;
        ContentChanged?.Invoke(index);
    }

    public M2BlockGroupEnum GetBlockGroup(int index) => (M2BlockGroupEnum)Blocks[index];

    public void SetBlockGroup(int index, M2BlockGroupEnum group)
    {
        if (index < 0 || index >= Blocks.Length)
        {
            EngineConsole.Error($"Index {index} is out of bounds for blocks array.");
            return;
        }
        Blocks[index] = (int)group;
    }

    /// <summary>Copies the values of other cells into this object, so that its listeners stay subscribed.</summary>
    public void ReplaceValues(M2Cells? newData)
    {
        if (newData is null) return;
        if (Contents.Length != newData.Contents.Length || Blocks.Length != newData.Blocks.Length)
        {
            (Contents, Blocks) = ([.. newData.Contents], [.. newData.Blocks]);
            return;
        }
        for (int i = 0; i < newData.Contents.Length; i++)
        {
            var item = (M2ContentEnum)newData.Contents[i];
            SetContent(i, Enum.IsDefined(item) ? item : M2ContentEnum.None);
        }
        for (int i = 0; i < newData.Blocks.Length; i++) SetBlockGroup(i, newData.GetBlockGroup(i));
    }

    /// <summary>A wall holds no item, and a cell without an item is open.</summary>
    public void SyncContentAndBlocks()
    {
        for (int i = 0; i < Math.Min(Contents.Length, Blocks.Length); i++)
        {
            if (GetBlockGroup(i) == M2BlockGroupEnum.Unreachable) Contents[i] = (int)M2ContentEnum.None;
            else if (Contents[i] == (int)M2ContentEnum.None) Blocks[i] = (int)M2BlockGroupEnum.Unblocked;
        }
    }
}

/// <summary>Saved for each cell.</summary>
[JsonByName]
public enum M2BlockGroupEnum
{
    Unblocked = 0,
    Blocked = 1,

    /// <summary>Never opens and never holds an item.</summary>
    Unreachable = 2,
}
