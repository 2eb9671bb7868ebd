namespace Services.Profile.Inventory;

/// <summary>What a change did.</summary>
/// <param name="ChangeType"><see cref="InventoryChangeTypeEnum.None"/>: the change was refused.</param>
/// <param name="ChangedItem">The live entry.</param>
/// <param name="Delta">What was asked for, even where less was there to take.</param>
/// <param name="RequestPoint">Who asked.</param>
public sealed record InventoryDataChangeResult(InventoryChangeTypeEnum ChangeType, InventoryItemData? ChangedItem, int Delta, string RequestPoint)
{
    public override string ToString() =>
        $"{(Delta < 0 ? "-" : "+")}{Math.Abs((long)Delta):D9}\t{ChangedItem?.ItemTypeParsed}\t{RequestPoint}_{RequestPoint}";
}
