using System.Numerics;
using Client.Gameplay.Merge2.Events;
using Client.Gameplay.Merge2.Merge2Field;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Services.Profile.Inventory;

namespace Client.Gameplay.Merge2.CellCommands;

/// <summary>All that can be done to the items on the field. What is scheduled runs as a cell command; most is refused while one is under way.</summary>
public interface IM2CellActions
{
    void ScheduleRemoveContentFromField(int cellIndex, Vector3 inputPoint, bool isImmediate);
    void ScheduleCancelDrop(M2CellModel holdingCell, M2CellModel? hoveredCell, Vector3 inputPoint);
    void ScheduleCancelDropImmediate(M2CellModel holdingCell, M2CellModel? hoveredCell);
    void ScheduleMoveContent(M2CellModel holdingCell, M2CellModel targetCell);
    void ScheduleMergeContent(M2CellModel holdingCell, M2CellModel targetCell, Vector3 inputPoint);
    void ScheduleSwapContent(M2CellModel holdingCell, M2CellModel hoveredCell);
    void ScheduleBrokeBlockAndMergeContent(M2CellModel holdingCell, M2CellModel hoveredCell);

    /// <summary>Merges at once: for the commands that show it.</summary>
    void DoMergeContent(M2CellModel holding, M2CellModel toCell);

    bool TryMergeRandomContent();

    void ReturnSelectedContentFieldToDrop();

    /// <summary>Puts the cell's item back into the stock.</summary>
    void RemoveCellContent(M2CellModel? cell);

    /// <summary>Puts every open item back into the stock, at once.</summary>
    void ReturnAllContentOnFieldToDrop();

    void SellSelectedContent();
    void SellCellContent(M2CellModel? cell);
    List<RewardEntity> GetCellSellReward(M2ContentEnum item);

    // ---- discoveries -----------------------------------------------------------------------

    bool HasAnyContentItemDiscoverRewardToClaim { get; }

    /// <summary>Whether any item of the same chain has one.</summary>
    bool HasContentItemDiscoverRewardToClaim(M2ContentEnum item);

    M2ContentDiscoverStateEnum GetContentDiscoverState(M2ContentEnum item);
    void SetContentInfoItemState(M2ContentEnum item, M2ContentDiscoverStateEnum state);
    string GetDiscoverRewardText(M2ContentEnum item);
    void ClaimContentInfoItemReward(M2ContentEnum item, Vector3 sourcePoint);
    void ClaimRandomContentItemDiscoverReward();
}

public sealed class M2CellActions(IM2Activity activity) : IM2CellActions
{
    public bool HasAnyContentItemDiscoverRewardToClaim => activity.Merge2ProfileComponent.HasAnyContentItemDiscoverRewardToClaim;

    public void ScheduleRemoveContentFromField(int cellIndex, Vector3 inputPoint, bool isImmediate) => throw new NotImplementedException();
    public void ScheduleCancelDrop(M2CellModel holdingCell, M2CellModel? hoveredCell, Vector3 inputPoint) => throw new NotImplementedException();
    public void ScheduleCancelDropImmediate(M2CellModel holdingCell, M2CellModel? hoveredCell) => throw new NotImplementedException();
    public void ScheduleMoveContent(M2CellModel holdingCell, M2CellModel targetCell) => throw new NotImplementedException();
    public void ScheduleMergeContent(M2CellModel holdingCell, M2CellModel targetCell, Vector3 inputPoint) => throw new NotImplementedException();
    public void ScheduleSwapContent(M2CellModel holdingCell, M2CellModel hoveredCell) => throw new NotImplementedException();
    public void ScheduleBrokeBlockAndMergeContent(M2CellModel holdingCell, M2CellModel hoveredCell) => throw new NotImplementedException();
    public void DoMergeContent(M2CellModel holding, M2CellModel toCell) => throw new NotImplementedException();
    public bool TryMergeRandomContent() => throw new NotImplementedException();
    public void ReturnSelectedContentFieldToDrop() => throw new NotImplementedException();
    public void RemoveCellContent(M2CellModel? cell) => throw new NotImplementedException();
    public void ReturnAllContentOnFieldToDrop()
    {
        foreach (var cell in activity.FieldController!.AllUnblockedCellsWithContent)
        {
            activity.Regs.Resolve<IInventoryService>()!.TryChangeItemCount(cell.ContentId.ToString(), 1, out _, nameof(RewardRequestPointEnum.M2RemoveItemFromField));
            activity.EventBusInst.Fire(new M2GameEvents.M2RemoveContentEvent(cell));
            cell.ContentId = M2ContentEnum.None;
        }
    }

    public void SellSelectedContent() => throw new NotImplementedException();
    public void SellCellContent(M2CellModel? cell) => throw new NotImplementedException();
    public List<RewardEntity> GetCellSellReward(M2ContentEnum item) => throw new NotImplementedException();
    public bool HasContentItemDiscoverRewardToClaim(M2ContentEnum item) => throw new NotImplementedException();
    public M2ContentDiscoverStateEnum GetContentDiscoverState(M2ContentEnum item) => throw new NotImplementedException();
    public void SetContentInfoItemState(M2ContentEnum item, M2ContentDiscoverStateEnum state) => throw new NotImplementedException();
    public string GetDiscoverRewardText(M2ContentEnum item) => throw new NotImplementedException();
    public void ClaimContentInfoItemReward(M2ContentEnum item, Vector3 sourcePoint) => throw new NotImplementedException();
    public void ClaimRandomContentItemDiscoverReward() => throw new NotImplementedException();
}
