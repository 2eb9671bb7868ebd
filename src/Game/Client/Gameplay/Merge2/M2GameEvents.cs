using Client.Gameplay.Merge2.Merge2Field;

namespace Client.Gameplay.Merge2.Events;

/// <summary>
/// What happens on the merge board, for the rest of the game. The events refer to the cells themselves, not to copies, so a listener must read them
/// during the event.
/// </summary>
public static class M2GameEvents
{
    /// <summary>The field of the next level has been built.</summary>
    public sealed class M2LevelChangedEvent(int levelIndex) : GameEvent
    {
        public int LevelIndex => levelIndex;
    }

    /// <summary>Two items have become one.</summary>
    public sealed class M2MergeContentEvent(M2CellModel holding, M2CellModel toCell) : TwoCellsEvent(holding, toCell);

    /// <summary>An item is about to leave its cell.</summary>
    public sealed class M2RemoveContentEvent(M2CellModel? targetCell) : LeavingEvent(targetCell);

    /// <summary>An item is about to be sold.</summary>
    public sealed class M2SellContentEvent(M2CellModel? targetCell) : LeavingEvent(targetCell);

    /// <summary>An item from the stock has found its place.</summary>
    public sealed class M2ContentAddedToFieldEvent(M2CellModel? targetCell, M2ContentEnum contentType) : GameEvent
    {
        public M2CellModel? TargetCell => targetCell;
        public string ContentType => contentType.ToString();
        public string Coords => targetCell?.CoordsInfo ?? "null";
    }

    /// <summary>Not fired when the selection is cleared.</summary>
    public sealed class M2CellSelectedEvent(M2CellModel selectedCell) : GameEvent
    {
        public M2CellModel SelectedCell => selectedCell;
    }

    /// <summary>An item is about to go to an empty cell.</summary>
    public sealed class M2MoveContentEvent(M2CellModel holding, M2CellModel toCell) : TwoCellsEvent(holding, toCell);

    public abstract class TwoCellsEvent(M2CellModel holding, M2CellModel toCell) : GameEvent
    {
        public string FromCellCoords => holding.CoordsInfo;
        public string ToCellCoords => toCell.CoordsInfo;
        public string ContentId => toCell.ContentId.ToString();
        public string ToCellInfo => toCell.CommonInfo;
    }

    public abstract class LeavingEvent(M2CellModel? targetCell) : GameEvent
    {
        public string? FromCellInfo => targetCell?.CommonInfo;
        public string? Coords => targetCell?.CoordsInfo;
        public string? BlockLevelString => targetCell?.BlockLevel.ToString();
        public string? ContentId => targetCell?.ContentId.ToString();
    }
}
