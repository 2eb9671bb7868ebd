using Services.JsonSerialization;

namespace Services.Profile.Inventory;

/// <summary>The items of the dice board. Their names are the ids in the save.</summary>
[JsonByName]
public enum InventoryItemTypeEnum { none = 0, x2 = 1, x4 = 2, shield = 10, speedup = 20 }

public enum InventoryItemGroupEnum { None = 0, Basic = 1, Status = 2, Merge2 = 3 }

public enum StatusItemGroupEnum { Multipliers = 0, Speedups = 1 }

public enum InventoryChangeTypeEnum { None = 0, Created = 1, Increased = 2, Decreased = 3, Removed = 4 }
