using System.Numerics;
using Client.Gameplay.Merge2.Events;
using Client.Gameplay.Merge2.Holding;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Merge2.Selection;
using Core.Audio;
using Core.UI.Fly;
using Core.Utilities;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Services.Profile.Inventory;

namespace Client.Gameplay.Merge2.CellCommands;

/// <summary>Takes an item from the stock and puts it into the first free cell, where it arrives a moment later.</summary>
/// <param name="dropViewScreenCoords">From where it flies, in pixels.</param>
/// <param name="dropItemId">Its name, in any letter case.</param>
/// <param name="isIntoHand">The player is dragging the item out of the stock, so it goes into the hand instead of flying.</param>
public sealed class AddContentToFreeFieldCommand(IM2Activity activity, Vector3 dropViewScreenCoords, string dropItemId, bool isIntoHand = false) : M2Command
{
    /// <summary>The flight begins this high above the ground, so that the item passes over all boxes.</summary>
    const float StartHeight = 3;

    public override void Execute()
    {
        var stock = activity.Regs.Need<IInventoryService>();
        if (!Enum.TryParse(dropItemId, ignoreCase: true, out M2ContentEnum item) || !M2Utils.IsMerge2Item(dropItemId) || item == M2ContentEnum.None
            || stock.GetCount(dropItemId) < 1 || !activity.FieldController.TryGetRandomFreeCell(out var cell))
        {
            IsFinished = true;
            return;
        }
        cell.Hide();
        cell.ContentId = item;
        stock.TryChangeItemCount(dropItemId, -1, out _, nameof(RewardRequestPointEnum.M2AddItemToField));

        if (isIntoHand)
        {
            activity.AudioService.PlaySound(AudioConstsClient.Merge2_content_drag_begin);
            activity.Input.PickUp(cell);
            Finish(cell, item);
            return;
        }
        activity.AudioService.PlaySound(AudioConstsClient.Merge2_AddContentToFreeSlot);
        var start = activity.CameraService.ActiveCamera is { } camera
            ? PhysicsUtils.RayToGroundWorldCoords(camera.CameraInst.ScreenRay(dropViewScreenCoords.ToVector2XY())) : Vector3.Zero;
        activity.ContentItemFlyAnimator.ShowObjectAnimation(
            item.ToString(), start + Vector3.UnitY * StartHeight, M2ContentItemFlyAnimator.GetItemCoords(cell), M2ContentItemFlyAnimator.FlightLength, () =>
            {
                cell.Show();
                activity.Selector.Select(cell, Merge2CellSelectionSourceEnum.Auto);
                Finish(cell, item);
            });
    }

    void Finish(M2CellModel cell, M2ContentEnum item)
    {
        IsFinished = true;
        activity.EventBusInst.Fire(new M2GameEvents.M2ContentAddedToFieldEvent(cell, item));
    }

    public override string ToString() => $"{nameof(AddContentToFreeFieldCommand)} dropItemId={dropItemId} dropViewScreenCoords={dropViewScreenCoords}";
}

/// <summary>Takes an item off the field.</summary>
/// <param name="isToStock">Whether the player keeps it.</param>
public sealed class RemoveContentFromFieldCommand(M2CellModel toCell, IM2Activity activity, Vector3 inputCoords, bool isToStock = false) : M2Command
{
    public override void Execute()
    {
        if (isToStock && toCell.HasContent) activity.ActivityScreenController.ShowWayToStock(toCell);
        activity.Input.ResetState();
        IsFinished = true;
        if (!toCell.HasContent) return;
        activity.EventBusInst.Fire(new M2GameEvents.M2RemoveContentEvent(toCell));
        if (isToStock)
            activity.Regs.Need<IInventoryService>().TryChangeItemCount(
                toCell.ContentId.ToString(), 1, out _, nameof(RewardRequestPointEnum.M2RemoveItemFromField));
        toCell.ContentId = M2ContentEnum.None;
        activity.AudioService.PlaySound(AudioConstsClient.Merge2_RemoveContent);
    }

    public override string ToString() => $"{nameof(RemoveContentFromFieldCommand)} toCell={toCell} inputCoords={inputCoords}";
}

/// <summary>Sells the cell's item.</summary>
/// <param name="inputCoords">From where the reward flies, in pixels.</param>
public sealed class GetContentSellRewardCommand(M2CellModel cell, RewardEntity reward, IM2Activity activity, Vector3 inputCoords) : M2Command
{
    const float FlightLength = 1.1f;

    public override void Execute()
    {
        activity.Input.ResetState();
        // A sold item leaves the field too, so the listeners of both events are told.
        activity.EventBusInst.Fire(new M2GameEvents.M2SellContentEvent(cell));
        activity.EventBusInst.Fire(new M2GameEvents.M2RemoveContentEvent(cell));
        cell.ContentId = M2ContentEnum.None;
        // The buttons for the item leave with it, not only when its price has arrived.
        activity.ActivityScreenController.Actualize();
        var flight = new ApplyRewardFlyParams(new DefaultFlyOriginProvider(_ => inputCoords), FlightLength, EndWaitingDurationMultiplier: 0.8f);
        var chain = new ChainWrapper<ApplyRewardsParams>();
        chain.AppendLast(activity.Regs.Need<IRewardsService>().ReceiveAndShow([reward], nameof(RewardRequestPointEnum.M2SellContent), flight));
        chain.AppendLast(new ActionChainHandler(() => IsFinished = true, activity.Regs.Need<ILogsService>()));
        activity.AudioService.PlaySound(AudioConstsClient.Merge2_RemoveContent);
        chain.Run(new());
    }

    public override string ToString() => $"{nameof(GetContentSellRewardCommand)} cell={cell} reward={reward} inputCoords={inputCoords}";
}

/// <summary>Pays the reward for the discovery of an item.</summary>
/// <param name="sourcePoint">From where the rewards fly, in pixels.</param>
public sealed class GetContentInfoRewardCommand(M2ContentEnum item, RewardEntity[] rewards, Vector3 sourcePoint, IM2Activity activity) : M2Command
{
    const float FlightLength = 1;

    public override void Execute()
    {
        activity.SetContentInfoItemState(item, M2ContentDiscoverStateEnum.Idle);
        var logs = activity.Regs.Need<ILogsService>();
        var flight = new ApplyRewardFlyParams(new DefaultFlyOriginProvider(_ => sourcePoint), FlightLength);
        ChainHandler[] flights =
            [.. activity.Regs.Need<IRewardsService>().ReceiveAndShow(rewards, nameof(RewardRequestPointEnum.M2ContentDiscovery), flight)];
        var chain = new ChainWrapper<ApplyRewardsParams>();
        chain.AppendLast(new ApplyRewardsParallelChainHandler(flights, logs));
        chain.AppendLast(new ActionChainHandler(() => IsFinished = true, logs));
        chain.Run(new());
    }

    public override string ToString() => nameof(GetContentInfoRewardCommand);
}
