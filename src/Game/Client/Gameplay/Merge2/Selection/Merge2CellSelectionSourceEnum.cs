namespace Client.Gameplay.Merge2.Selection;

public enum Merge2CellSelectionSourceEnum
{
    DirectClick = 0,
    Auto = 1,
    DirectHold = 2,
}
