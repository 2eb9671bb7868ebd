using Client.Gameplay.Merge2.Events;
using Client.Gameplay.Merge2.Merge2Field;
using Core.Audio;
using Core.UI;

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

/// <summary>At most one cell is selected. Selecting it again repeats its animation and sound.</summary>
public sealed class Merge2CellSelector(IAudioService audioService, IEventBus eventBus) : IMerge2CellSelector
{
    public event Action? SelectionChanged;

    public M2CellModel? SelectedCell { get; private set; }
    public bool IsSelectedHasContent => SelectedCell is { HasContent: true };
    public bool IsSelectedBlocked => SelectedCell is { IsBlocked: true };

    public void Select(M2CellModel? cellToSelect, Merge2CellSelectionSourceEnum source)
    {
        SelectedCell?.SetSelected(false);
        SelectedCell = cellToSelect;
        SelectionChanged?.Invoke();
        if (cellToSelect is null) return;

        cellToSelect.SetSelected(true);
        eventBus.Fire(new M2GameEvents.M2CellSelectedEvent(cellToSelect));
        cellToSelect.ShowClickAttention((M2BlockGroupEnum)cellToSelect.BlockGroup);
        string? sound = (source, cellToSelect.IsBlocked) switch
        {
            (Merge2CellSelectionSourceEnum.DirectClick, true) => AudioConstsClient.Merge2_block_clicked,
            (Merge2CellSelectionSourceEnum.DirectClick, false) => AudioConstsClient.Merge2_cell_select,
            (Merge2CellSelectionSourceEnum.DirectHold, false) => AudioConstsClient.Merge2_content_drag_begin,
            _ => null,
        };
        if (sound is not null) audioService.PlaySound(sound);
    }
}

/// <summary>Marks what can be selected. No template uses it so far.</summary>
public sealed class M2CellSelectorComponent : SceneBehaviourEx;
