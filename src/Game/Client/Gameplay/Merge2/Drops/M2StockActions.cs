using Client.Gameplay.Merge2.CellCommands;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Services.Profile.Inventory;

namespace Client.Gameplay.Merge2.Drops;

/// <summary>The stock and the field together.</summary>
public interface IM2StockActions
{
    /// <summary>The stock: inventory entries that are merge items, by id.</summary>
    Dictionary<string, InventoryItemData> ProfileMerge2InventoryItems { get; }

    /// <summary>False when the field is full, the stock has none of the item, or a command is running.</summary>
    bool TryDropItemToField(string dropItemId);

    /// <summary>The same, but the item goes into the hand of the player, who is dragging it out of the stock. False also while the hand is full.</summary>
    bool TryTakeIntoHand(string dropItemId);
}

public sealed class M2StockActions(IM2Activity activity) : IM2StockActions
{
    public Dictionary<string, InventoryItemData> ProfileMerge2InventoryItems => Inventory.AllItems
        .Where(static item => M2Utils.IsMerge2Item(item.Key)).ToDictionary();

    IInventoryService Inventory => field ??= activity.Regs.Need<IInventoryService>();
    ILocalizationService Localization => field ??= activity.Regs.Need<ILocalizationService>();

    public bool TryDropItemToField(string dropItemId) => TryTake(dropItemId, isIntoHand: false);
    public bool TryTakeIntoHand(string dropItemId) => activity.Input.HoldingItem is null && TryTake(dropItemId, isIntoHand: true);

    bool TryTake(string dropItemId, bool isIntoHand)
    {
        if (activity.CommandsProcessor.HasActiveCommands) return false;
        if (!activity.FieldController.HasEmptyCells)
        {
            activity.TooltipsService.Tell(Localization.Get(LocalizationConsts.M2NoFreeCells), height: 0.25f, duration: 1, isAlone: true);
            return false;
        }
        if (!activity.DropsController.IsEnough(dropItemId, 1)) return false;
        var place = activity.ActivityScreenController.View!.DropsPanelView.GetDropItemView(dropItemId)?.CenterCoords ?? default;
        activity.CommandsProcessor.ScheduleCommand(new AddContentToFreeFieldCommand(activity, place with { Z = 0 }, dropItemId, isIntoHand));
        return true;
    }
}
