using Gameplay.Conditions;
using Services.JsonSerialization;

namespace Services.Profile.Inventory;

/// <summary>At least one of these items is in stock.</summary>
public sealed class HasOneOfInventoryItemConditionConfig(string[] itemIds, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.HasOneOfInventoryItems), baseConditionArgs)
{
    public HasOneOfInventoryItemConditionConfig() : this([]) { }

    public string[] ItemIds { get; private set; } = itemIds;
}

/// <summary>There are that many of an item, or of a whole group; with both given, the group decides.</summary>
public sealed class InventoryItemCountReachedConditionConfig(
    InventoryItemGroupEnum itemGroup, string? itemId, int count, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.InventoryItemCountReached), baseConditionArgs)
{
    public InventoryItemCountReachedConditionConfig() : this(InventoryItemGroupEnum.None, null, 0) { }

    public string? ItemId { get; private set; } = itemId;

    [JsonMember("itemGroup")] string? ItemGroupName { get; set; } = itemGroup.ToString();

    public InventoryItemGroupEnum ItemGroup => ParseName<InventoryItemGroupEnum>(ItemGroupName);
    public int Count { get; private set; } = count;
}
