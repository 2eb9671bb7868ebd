using Client.Gameplay.Merge2.Merge2Field;

namespace Client.Gameplay.Merge2;

/// <summary>Where one kind of item is to be found.</summary>
public sealed class Merge2CellInfo(M2ContentEnum contentType)
{
    public M2ContentEnum ContentType => contentType;
    public int FreeOnFieldCellsCount { get; set; }

    /// <summary>Under a block that can be broken.</summary>
    public int BreakableCellsCount { get; set; }

    public int ReadyToDrop { get; set; }

    /// <summary>Two of them can meet, or one can come from the stock.</summary>
    public bool CanBeUsed => FreeOnFieldCellsCount >= 2 || (FreeOnFieldCellsCount == 1 && BreakableCellsCount >= 1) || ReadyToDrop >= 1;
}

/// <summary>Whether a visit would be worth it.</summary>
public sealed class M2PendingWork(IM2Activity activity, M2Levels levels)
{
    public bool IsAny =>
        activity.OrdersController.HasAnyOrderReady || activity.Merge2MissionsController.HasAnyMissionReady
        || (levels.IsCurrentLevelCompleted && levels.GetNextLevelAvailable(out _)) || IsThereAnythingToMergeOrDrop;

    bool IsThereAnythingToMergeOrDrop
    {
        get
        {
            var items = M2Utils.AllMerge2ContentTypes.ToDictionary(static item => item, static item => new Merge2CellInfo(item));
            foreach (var (item, cells) in activity.FieldController.AllContentThatCouldBeMerged)
            {
                if (M2Utils.IsContentMaxedOut(item)) continue;
                items[item].FreeOnFieldCellsCount = cells.Count(static cell => cell.IsUnblocked);
                items[item].BreakableCellsCount = cells.Count(static cell => cell.IsBlocked);
            }
            foreach (var (item, count) in activity.DropsController.AvailableDropTypes) items[item].ReadyToDrop = count;
            return items.Values.Any(static item => item.CanBeUsed);
        }
    }
}
