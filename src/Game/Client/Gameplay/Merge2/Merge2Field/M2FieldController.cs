using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Gameplay.Rewards.Applying;
using Services.Configuration;
using Services.Profile.Inventory;
using static Client.Gameplay.Merge2.Merge2Field.M2BlockGroupEnum;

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

    /// <summary>The same cells by item, but only for items that lie in two or more of them.</summary>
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
    bool TryGetRandomFreeCell([NotNullWhen(true)] out M2CellModel? cell);

    void RecalculateBlocks();

    /// <summary>Brings all cells in line with the saved ones.</summary>
    void UpdateField();

    /// <summary>Sets the saved cells to the level's start; <see cref="UpdateField"/> has to follow.</summary>
    void ResetFieldToConfig();
}

/// <param name="root">Under which the cells stand.</param>
/// <param name="views">What the cells need for their views.</param>
/// <param name="config">The field's settings.</param>
/// <param name="activity">The mode.</param>
public sealed class M2FieldController(Transform root, M2CellViews views, IConfigProxy<M2FieldConfig> config, IM2Activity activity) : IM2FieldController
{
    static readonly (int X, int Z)[] Sides = [(1, 0), (0, 1), (-1, 0), (0, -1)];

    M2Cells? _followed;

    public event Action? BlocksRecalculated;

    public Transform Root => root;
    public Vector3 FieldSize => views.FieldInfo.FieldSize;
    public M2CellModel[,] CellsModels { get; private set; } = new M2CellModel[0, 0];

    /// <summary>Null when neither the level nor the fallback has a layout.</summary>
    public M2LevelConfig? CurrentLevelConfig => activity.LevelConfigProvider.TryGetConfig(activity.CurrentLevelIndex, out var level, out _) ? level : null;

    public int ElapsedBlocks => activity.Merge2ProfileComponent.Cells?.BlocksCount ?? 0;
    public int CurrentTotalBlocksCount => CurrentLevelConfig?.BlocksCount ?? 0;
    public bool HasEmptyCells => Cells.Any(IsFree);
    public bool IsBlocksAbsent => Cells.All(static cell => cell.BlockGroup != (int)Blocked);

    public List<M2ContentEnum> AllContentTypesOnField => [.. Cells.Where(static cell => cell.HasContent).Select(static cell => cell.ContentId).Distinct()];

    public HashSet<M2ContentEnum> AllAvailableBaseContentTypesOnFieldAndDrops =>
    [
        .. AllContentTypesOnField.Concat(activity.DropsController.AvailableDropTypes.Keys)
            .Select(static item => M2Utils.GetContentGroupTypes(item)?[0]).OfType<M2ContentEnum>(),
    ];

    public Dictionary<M2ContentEnum, int> AllMergeableContentOnField => Count(Cells.Where(IsMergeable));

    public Dictionary<M2ContentEnum, List<M2CellModel>> AllContentThatCouldBeMerged =>
        ByItem(Cells.Where(IsMergeable)).Where(static cells => cells.Value.Count > 1).ToDictionary();

    public Dictionary<M2ContentEnum, List<M2CellModel>> AllMergableUnblockedContentCells => ByItem(AllUnblockedCellsWithContent);
    public Dictionary<M2ContentEnum, List<M2CellModel>> AllMergableBlockedContentCells =>
        ByItem(Cells.Where(static cell => cell.IsBlocked && IsMergeable(cell)));
    public List<M2CellModel> AllUnblockedCellsWithContent => [.. Cells.Where(static cell => cell is { IsUnblocked: true, HasContent: true })];
    public Dictionary<M2ContentEnum, int> AllBlockedContentCounts => Count(Cells.Where(static cell => cell is { IsBlocked: true, HasContent: true }));

    int CellsCount => config.Config.CellsCountX * config.Config.CellsCountZ;
    IEnumerable<M2CellModel> Cells => CellsModels.Cast<M2CellModel>();

    public bool HasOpenContent(M2ContentEnum item) => Cells.Any(cell => cell.IsUnblocked && cell.ContentId == item);
    public M2CellModel GetCellModel(int x, int z) => CellsModels[x, z];
    public M2CellModel GetCellModel(int index) => CellsModels[index / CellsModels.GetLength(1), index % CellsModels.GetLength(1)];

    public M2CellModel? GetCellModel(Vector3 point)
    {
        var (cell, field) = (views.FieldInfo.Merge2CellSize, views.FieldInfo.FieldSize);
        int x = (int)MathF.Floor((point.X + field.X / 2) / cell.X), z = (int)MathF.Floor((point.Z + field.Z / 2) / cell.Z);
        return IsInside(x, z) ? CellsModels[x, z] : null;
    }

    public bool TryGetRandomFreeCell([NotNullWhen(true)] out M2CellModel? cell)
    {
        cell = Cells.FirstOrDefault(IsFree);
        return cell is not null;
    }

    public M2CellModel GetCenterCell() => CellsModels[CellsModels.GetLength(0) / 2, CellsModels.GetLength(1) / 2];

    // ---- building --------------------------------------------------------------------------

    public void UpdateField()
    {
        ActualizeData();
        UpdateCellModels();
        RecalculateBlocks();
    }

    public void ResetFieldToConfig() => activity.Merge2ProfileComponent.Cells?.ReplaceValues(NewCells());

    void ActualizeData()
    {
        var profile = activity.Merge2ProfileComponent;
        if (profile.Cells is { IsEmpty: false } saved && (saved.Contents.Length != CellsCount || saved.Blocks.Length != CellsCount))
        {
            // The size of the field has changed since the save. The player keeps the items of open cells: they go to the stock.
            for (int i = 0; i < Math.Min(saved.Contents.Length, saved.Blocks.Length); i++)
                if (saved.GetBlockGroup(i) == Unblocked && (M2ContentEnum)saved.Contents[i] is var item && Enum.IsDefined(item) && item != M2ContentEnum.None)
                    activity.Regs.Need<IInventoryService>().TryChangeItemCount(
                        item.ToString(), 1, out _, nameof(RewardRequestPointEnum.M2RemoveItemFromField));
            profile.Cells = null;
        }
        if (profile.Cells is null or { IsEmpty: true }) profile.Cells = NewCells();
        if (_followed == profile.Cells) return;
        if (_followed is not null) _followed.ContentChanged -= OnContentChanged;
        else profile.DataComponentChanged += (_, _) => UpdateField();
        (_followed = profile.Cells).ContentChanged += OnContentChanged;
        foreach (var cell in Cells) cell.Actualize();
    }

    /// <summary>The field at the start of the level. Cells that are missing in the layout are walls.</summary>
    M2Cells NewCells()
    {
        var layout = CurrentLevelConfig?.ToData()
            ?? throw new InvalidOperationException($"Level {activity.CurrentLevelIndex} of the merge board has no layout.");
        return new(Fit(layout.Contents, (int)M2ContentEnum.None), Fit(layout.Blocks, (int)Unreachable));

        int[] Fit(int[] values, int missing) => [.. values.Concat(Enumerable.Repeat(missing, CellsCount)).Take(CellsCount)];
    }

    void OnContentChanged(int index)
    {
        if (index < CellsModels.Length) GetCellModel(index).OnContentChanged(index);
    }

    void UpdateCellModels()
    {
        int countX = config.Config.CellsCountX, countZ = config.Config.CellsCountZ;
        if (CellsModels.GetLength(0) == countX && CellsModels.GetLength(1) == countZ) return;
        foreach (var cell in Cells) cell.Dispose();
        CellsModels = new M2CellModel[countX, countZ];
        var size = views.FieldInfo.Merge2CellSize;
        for (int x = 0; x < countX; x++)
            for (int z = 0; z < countZ; z++)
                CellsModels[x, z] = new(
                    x, z, x * countZ + z, new(size.X * (x - (countX - 1) / 2f), 0, size.Z * (z - (countZ - 1) / 2f)), activity.Merge2ProfileComponent, views);
    }

    // ---- blocks ----------------------------------------------------------------------------

    public void RecalculateBlocks()
    {
        var ring = new List<M2CellModel>();
        var levels = new Dictionary<M2CellModel, M2CellBlockLevelEnum>();
        foreach (var cell in Cells)
        {
            if (cell.IsNotReachable)
            {
                levels[cell] = M2CellBlockLevelEnum.Unreachable;
                continue;
            }
            if (IsCellUnblockedByContent(cell)) cell.Unblock();
            if (!cell.IsUnblocked) continue;
            levels[cell] = M2CellBlockLevelEnum.Free;
            ring.Add(cell);
        }

        // From a higher start the loop would count past the deepest level; a lower one is no box.
        int level = Math.Clamp(config.Config.StartBlockType, (int)M2CellBlockLevelEnum.WoodBox1, (int)M2CellBlockLevelEnum.WoodBox2);
        for (; ring.Count > 0; level = M2Utils.IncrementBlockClamped(level))
            ring = [.. ring.SelectMany(GetNeighbours).Where(cell => levels.TryAdd(cell, (M2CellBlockLevelEnum)level))];

        // Set only now, so that each cell changes its block at most once.
        foreach (var cell in Cells) cell.BlockLevel = levels.GetValueOrDefault(cell);
        BlocksRecalculated?.Invoke();
    }

    IEnumerable<M2CellModel> GetNeighbours(M2CellModel cell)
    {
        foreach (var (x, z) in Sides)
            if (IsInside(cell.X + x, cell.Z + z)) yield return CellsModels[cell.X + x, cell.Z + z];
    }

    bool IsInside(int x, int z) => x >= 0 && z >= 0 && x < CellsModels.GetLength(0) && z < CellsModels.GetLength(1);

    static bool IsCellUnblockedByContent(M2CellModel cell) => !cell.HasContent || M2Utils.IsContentMaxedOut(cell.ContentId);
    static bool IsFree(M2CellModel cell) => cell is { IsUnblocked: true, HasContent: false };
    static bool IsMergeable(M2CellModel cell) => cell.HasContent && (cell.IsUnblocked || M2Utils.IsBlockLevelBrakeable(cell.BlockLevel));

    static Dictionary<M2ContentEnum, List<M2CellModel>> ByItem(IEnumerable<M2CellModel> cells) =>
        cells.GroupBy(static cell => cell.ContentId).ToDictionary(static item => item.Key, static item => item.ToList());

    static Dictionary<M2ContentEnum, int> Count(IEnumerable<M2CellModel> cells) =>
        cells.GroupBy(static cell => cell.ContentId).ToDictionary(static item => item.Key, static item => item.Count());
}
