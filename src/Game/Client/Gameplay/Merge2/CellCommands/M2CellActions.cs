using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Client.Gameplay.Merge2.Events;
using Client.Gameplay.Merge2.Inputs;
using Client.Gameplay.Merge2.Merge2Field;
using Core.Audio;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Services.Configuration;
using Services.Profile.Inventory;
using static Client.Gameplay.Merge2.M2ProjectConfigKeyEnum;

namespace Client.Gameplay.Merge2.CellCommands;

/// <summary>Operations on the field's items. The Schedule methods queue a cell command; the player's requests are refused while one runs.</summary>
public interface IM2CellActions
{
    void ScheduleRemoveContentFromField(int cellIndex, Vector3 inputPoint, bool isImmediate);
    void ScheduleCancelDrop(M2CellModel holdingCell, M2CellModel? hoveredCell, Vector3 inputPoint);
    void ScheduleCancelDropImmediate(M2CellModel holdingCell, M2CellModel? hoveredCell);
    void ScheduleMoveContent(M2CellModel holdingCell, M2CellModel targetCell);
    void ScheduleMergeContent(M2CellModel holdingCell, M2CellModel targetCell, Vector3 inputPoint);
    void ScheduleSwapContent(M2CellModel holdingCell, M2CellModel hoveredCell);
    void ScheduleBrokeBlockAndMergeContent(M2CellModel holdingCell, M2CellModel hoveredCell);
    void ScheduleBrokeBlock(M2CellModel targetCell);

    /// <summary>Merges at once, without a command. The merge commands call this when they run.</summary>
    void DoMergeContent(M2CellModel holding, M2CellModel toCell);

    /// <summary>An open item, and the nearest one that it can merge with.</summary>
    bool TryFindPair([NotNullWhen(true)] out M2CellModel? from, [NotNullWhen(true)] out M2CellModel? to);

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

    /// <summary>Whether any item of the same chain has a discovery reward to claim.</summary>
    bool HasContentItemDiscoverRewardToClaim(M2ContentEnum item);

    M2ContentDiscoverStateEnum GetContentDiscoverState(M2ContentEnum item);
    void SetContentInfoItemState(M2ContentEnum item, M2ContentDiscoverStateEnum state);
    string GetDiscoverRewardText(M2ContentEnum item);
    void ClaimContentInfoItemReward(M2ContentEnum item, Vector3 sourcePoint);
    void ClaimRandomContentItemDiscoverReward();
}

public sealed class M2CellActions(IM2Activity activity) : IM2CellActions
{
    IInventoryService Inventory => field ??= activity.Regs.Need<IInventoryService>();
    ILogsService Logs => field ??= activity.Regs.Need<ILogsService>();
    IConfigProxy<M2ContentConfig> ContentsConfig => field ??= activity.Regs.Config<M2ContentConfig>(Economy_M2Contents);
    IConfigProxy<MultipliedRewardsConfig> InfoDiscoverReward => field ??= activity.Regs.Config<MultipliedRewardsConfig>(Economy_M2DiscoveryReward);
    bool IsBusy => activity.CommandsProcessor.HasActiveCommands;

    // ---- moves and merges ------------------------------------------------------------------

    public void ScheduleRemoveContentFromField(int cellIndex, Vector3 inputPoint, bool isImmediate) =>
        Schedule(new RemoveContentFromFieldCommand(activity.FieldController.GetCellModel(cellIndex), activity, inputPoint) { IsImmediate = isImmediate });

    public void ScheduleCancelDrop(M2CellModel holdingCell, M2CellModel? hoveredCell, Vector3 inputPoint) =>
        Schedule(new CancelDropCommand(holdingCell, hoveredCell, activity, inputPoint));

    public void ScheduleCancelDropImmediate(M2CellModel holdingCell, M2CellModel? hoveredCell) =>
        Schedule(new CancelDropImmediateCommand(holdingCell, hoveredCell, activity));

    public void ScheduleMoveContent(M2CellModel holdingCell, M2CellModel targetCell) => Schedule(new MoveContentCommand(holdingCell, targetCell, activity));

    public void ScheduleMergeContent(M2CellModel holdingCell, M2CellModel targetCell, Vector3 inputPoint) =>
        Schedule(new MergeContentCommand(holdingCell, targetCell, activity, inputPoint));

    public void ScheduleSwapContent(M2CellModel holdingCell, M2CellModel hoveredCell) => Schedule(new SwapContentCommand(holdingCell, hoveredCell, activity));

    public void ScheduleBrokeBlockAndMergeContent(M2CellModel holdingCell, M2CellModel hoveredCell) =>
        Schedule(new BrakeBlockAndMergeContentCommand(holdingCell, hoveredCell, activity));

    public void ScheduleBrokeBlock(M2CellModel targetCell) => Schedule(new BrakeBlockCommand(targetCell, activity));

    public void DoMergeContent(M2CellModel holding, M2CellModel toCell)
    {
        var merged = M2Utils.MergeContent(toCell.ContentId);
        (toCell.ContentId, holding.ContentId) = (merged, M2ContentEnum.None);
        activity.RegistryProfileComponent.ChangeInt(nameof(M2RegistryKeyEnum.M2MergesDoneInt), 1);
        activity.RegistryProfileComponent.ChangeInt(merged.ToString(), 1);
        if (activity.Merge2ProfileComponent.GetItemDiscoverState(merged) == M2ContentDiscoverStateEnum.NotDiscovered)
            SetContentInfoItemState(merged, M2ContentDiscoverStateEnum.ReadyToGetRewards);
        activity.EventBusInst.Fire(new M2GameEvents.M2MergeContentEvent(holding, toCell));
    }

    public bool TryFindPair([NotNullWhen(true)] out M2CellModel? from, [NotNullWhen(true)] out M2CellModel? to)
    {
        (from, to) = (
            from one in activity.FieldController.AllUnblockedCellsWithContent
            from M2CellModel other in activity.FieldController.CellsModels
            where M2InputService.GetDropResult(one, other) is M2DropResultEnum.MergeContent or M2DropResultEnum.BrokeBlockAndMergeContent
            orderby Vector3.DistanceSquared(one.CellCenterWorldCoords, other.CellCenterWorldCoords)
            select (one, other)).FirstOrDefault();
        return from is not null;
    }

    public bool TryMergeRandomContent()
    {
        if (IsBusy || !TryFindPair(out var from, out var to)) return false;
        if (to.IsBlocked) ScheduleBrokeBlockAndMergeContent(from, to);
        else ScheduleMergeContent(from, to, Vector3.Zero);
        return true;
    }

    // ---- off the field ---------------------------------------------------------------------

    public void ReturnSelectedContentFieldToDrop() => RemoveCellContent(activity.Selector.SelectedCell);

    public void RemoveCellContent(M2CellModel? cell)
    {
        if (cell is not { IsUnblocked: true, HasContent: true } || IsBusy) return;
        Schedule(new RemoveContentFromFieldCommand(cell, activity, Vector3.Zero, isToStock: true));
        activity.DropsController.ActualizeDropsPanel();
    }

    public void ReturnAllContentOnFieldToDrop()
    {
        foreach (var cell in activity.FieldController.AllUnblockedCellsWithContent)
        {
            Inventory.TryChangeItemCount(cell.ContentId.ToString(), 1, out _, nameof(RewardRequestPointEnum.M2RemoveItemFromField));
            activity.EventBusInst.Fire(new M2GameEvents.M2RemoveContentEvent(cell));
            cell.ContentId = M2ContentEnum.None;
            // No sound if the player has left the merge board in the meantime.
            if (activity.IsActive) activity.AudioService.PlaySound(AudioConstsClient.Merge2_RemoveContent);
        }
    }

    public void SellSelectedContent() => SellCellContent(activity.Selector.SelectedCell);

    public void SellCellContent(M2CellModel? cell)
    {
        if (cell is not { IsUnblocked: true, HasContent: true } || IsBusy) return;
        // Only the first one is paid.
        if (GetCellSellReward(cell.ContentId) is [var reward, ..])
        {
            Schedule(new GetContentSellRewardCommand(cell, reward, activity, activity.GetScreenCoords(cell)));
        }
        else
        {
            Logs.Warning("[reward= null]");
            Schedule(new RemoveContentFromFieldCommand(cell, activity, activity.Input.CurrentInputWorldCoords));
        }
        activity.DropsController.ActualizeDropsPanel();
    }

    public List<RewardEntity> GetCellSellReward(M2ContentEnum item) =>
        ContentsConfig.Config.SellRewards.GetRewards(M2Utils.GetContentLevel(item), activity.GlobalGameProgressLevelIndex);

    // ---- discoveries -----------------------------------------------------------------------

    public bool HasAnyContentItemDiscoverRewardToClaim => activity.Merge2ProfileComponent.HasAnyContentItemDiscoverRewardToClaim;
    public bool HasContentItemDiscoverRewardToClaim(M2ContentEnum item) => activity.Merge2ProfileComponent.HasContentItemDiscoverRewardToClaim(item);

    public M2ContentDiscoverStateEnum GetContentDiscoverState(M2ContentEnum item) =>
        M2Utils.IsBaseContent(item) ? M2ContentDiscoverStateEnum.Idle : activity.Merge2ProfileComponent.GetItemDiscoverState(item);

    public void SetContentInfoItemState(M2ContentEnum item, M2ContentDiscoverStateEnum state) =>
        activity.Merge2ProfileComponent.SetItemDiscoverState(item, state);
    public string GetDiscoverRewardText(M2ContentEnum item) => RewardUtils.AsBeautyStringWithSprites(GetDiscoverRewards(item));

    public void ClaimContentInfoItemReward(M2ContentEnum item, Vector3 sourcePoint)
    {
        if (IsBusy || GetContentDiscoverState(item) != M2ContentDiscoverStateEnum.ReadyToGetRewards) return;
        Schedule(new GetContentInfoRewardCommand(item, [.. GetDiscoverRewards(item)], sourcePoint, activity));
    }

    public void ClaimRandomContentItemDiscoverReward() =>
        ClaimContentInfoItemReward(activity.Merge2ProfileComponent.GetRandomContentIdReadyToGetReward(), Vector3.Zero);

    List<RewardEntity> GetDiscoverRewards(M2ContentEnum item) =>
        InfoDiscoverReward.Config.GetRewards(M2Utils.GetContentLevel(item), activity.GlobalGameProgressLevelIndex);

    void Schedule(M2Command command) => activity.CommandsProcessor.ScheduleCommand(command);
}
