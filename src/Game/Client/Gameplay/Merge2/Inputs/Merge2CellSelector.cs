using Client.Gameplay.Merge2.Merge2Field;

namespace Client.Gameplay.Merge2.Selection;

public enum Merge2CellSelectionSourceEnum
{
    DirectClick = 0,
    Auto = 1,
    DirectHold = 2,
}

public interface IMerge2CellSelector
{
    M2CellModel? SelectedCell { get; }
    bool IsSelectedHasContent { get; }
    bool IsSelectedBlocked { get; }

    /// <summary>Null selects nothing.</summary>
    void Select(M2CellModel? cellToSelect, Merge2CellSelectionSourceEnum source);

    event Action? SelectionChanged;
}
