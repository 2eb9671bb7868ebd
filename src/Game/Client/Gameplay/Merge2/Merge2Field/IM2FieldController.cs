using System.Numerics;

namespace Client.Gameplay.Merge2.Merge2Field;

/// <summary>
/// The grid. An open cell is one that is not blocked; a free one is open and holds no item.
/// Lists and maps are built anew on each read, in index order.
/// </summary>
public interface IM2FieldController
{
    /// <summary>Blocks still standing.</summary>
    int ElapsedBlocks { get; }

    int CurrentTotalBlocksCount { get; }

    /// <summary>By x and z.</summary>
    M2CellModel[,] CellsModels { get; }

    bool HasEmptyCells { get; }

    /// <summary>The level is complete.</summary>
    bool IsBlocksAbsent { get; }

    List<M2ContentEnum> AllContentTypesOnField { get; }

    /// <summary>The first item of every chain that is on the field or in the stock.</summary>
    HashSet<M2ContentEnum> AllAvailableBaseContentTypesOnFieldAndDrops { get; }

    /// <summary>Counts in open cells and under blocks that can be broken.</summary>
    Dictionary<M2ContentEnum, int> AllMergeableContentOnField { get; }

    /// <summary>The same cells, for items that lie in two or more.</summary>
    Dictionary<M2ContentEnum, List<M2CellModel>> AllContentThatCouldBeMerged { get; }

    Dictionary<M2ContentEnum, List<M2CellModel>> AllMergableUnblockedContentCells { get; }

    /// <summary>Those under blocks that can be broken.</summary>
    Dictionary<M2ContentEnum, List<M2CellModel>> AllMergableBlockedContentCells { get; }

    List<M2CellModel> AllUnblockedCellsWithContent { get; }
    Dictionary<M2ContentEnum, int> AllBlockedContentCounts { get; }

    event Action? BlocksRecalculated;

    /// <summary>Whether exactly this item lies in an open cell.</summary>
    bool HasOpenContent(M2ContentEnum item);

    M2CellModel GetCellModel(int x, int z);

    /// <summary>The cell under a point of the field's own space, or null.</summary>
    M2CellModel? GetCellModel(Vector3 point);

    M2CellModel GetCellModel(int index);

    /// <summary>The first free cell.</summary>
    bool TryGetRandomFreeCell([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out M2CellModel? cell);

    void RecalculateBlocks();

    /// <summary>Builds all cell models anew from the saved cells.</summary>
    void UpdateField();

    /// <summary>Sets the saved cells to the level's start; <see cref="UpdateField"/> has to follow.</summary>
    void ResetFieldToConfig();
}
