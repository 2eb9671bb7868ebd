using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Statuses;

/// <summary>The boosters that the player keeps in the inventory.</summary>
public interface IStatusesService
{
    /// <summary>One for each type, also for those that the player does not have.</summary>
    IReadOnlyList<InventoryItemData> StatusItems { get; }

    InventoryItemTypeEnum[] AllStatusTypes { get; }
}
