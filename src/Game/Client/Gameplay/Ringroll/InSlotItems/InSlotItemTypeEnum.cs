namespace Client.Gameplay.Ringroll.InSlotItems;

/// <summary>What can lie on a slot. The food is also what the merge board starts from.</summary>
public enum InSlotItemTypeEnum
{
    None = 0,
    Cherry1 = 400,
    Candy1 = 501,
    Cookie1 = 601,
    Key = 602,
}
