using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Profile;

public sealed record InnerItemChangedInfo(InventoryChangeTypeEnum ChangeType, int SlotIndex, string? ItemType, int Count);
