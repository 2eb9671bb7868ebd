using System.Numerics;
using Client.Gameplay.Merge2.Events;
using Client.Gameplay.Merge2.Holding;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Merge2.Selection;
using Core.Audio;

namespace Client.Gameplay.Merge2.CellCommands;

/// <summary>The player has dropped an item on a cell that accepts it. The drag ends before the cells change, so that no item stays hidden.</summary>
public abstract class DropCommand(M2CellModel holding, M2CellModel toCell, IM2Activity activity, string sound) : M2Command
{
    protected M2CellModel Holding => holding;
    protected M2CellModel ToCell => toCell;
    protected IM2Activity Activity => activity;

    public sealed override void Execute()
    {
        activity.Input.ResetState();
        activity.HoldRenderer.TryHideFlyObject();
        Change();
        PlaySound();
        activity.Selector.Select(toCell, Merge2CellSelectionSourceEnum.Auto);
        IsFinished = true;
    }

    protected abstract void Change();

    protected virtual void PlaySound() => activity.AudioService.PlaySound(sound);

    public override string ToString() => $"{GetType().Name} holding={holding} toCell={toCell}";
}

public sealed class MergeContentCommand(M2CellModel holding, M2CellModel toCell, IM2Activity activity, Vector3 inputCoords)
    : DropCommand(holding, toCell, activity, AudioConstsClient.Merge2_MergeContent)
{
    protected override void Change()
    {
        Activity.DoMergeContent(Holding, ToCell);
        ToCell.PlayMergeAnimation();
    }

    /// <summary>The higher the level of the new item, the higher the sound.</summary>
    protected override void PlaySound() =>
        Activity.AudioService.PlaySound(AudioConstsClient.Merge2_MergeContent, new(ClipIndex: M2Utils.GetContentLevel(ToCell.ContentId) - 1));

    public override string ToString() => $"{base.ToString()} inputCoords={inputCoords}";
}

/// <summary>Merging with an item in a box opens the box. The boxes around it may become breakable.</summary>
public sealed class BrakeBlockAndMergeContentCommand(M2CellModel holding, M2CellModel toCell, IM2Activity activity)
    : DropCommand(holding, toCell, activity, AudioConstsClient.Merge2_BrokeBlock)
{
    protected override void Change()
    {
        ToCell.Unblock();
        Activity.DoMergeContent(Holding, ToCell);
        ToCell.PlayMergeAnimation();
        Activity.FieldController.RecalculateBlocks();
    }
}

public sealed class MoveContentCommand(M2CellModel holding, M2CellModel toCell, IM2Activity activity)
    : DropCommand(holding, toCell, activity, AudioConstsClient.Merge2_MoveContent)
{
    protected override void Change()
    {
        Activity.EventBusInst.Fire(new M2GameEvents.M2MoveContentEvent(Holding, ToCell));
        (ToCell.ContentId, Holding.ContentId) = (Holding.ContentId, M2ContentEnum.None);
    }
}

public sealed class SwapContentCommand(M2CellModel holding, M2CellModel toCell, IM2Activity activity)
    : DropCommand(holding, toCell, activity, AudioConstsClient.Merge2_SwapContent)
{
    protected override void Change() => (ToCell.ContentId, Holding.ContentId) = (Holding.ContentId, ToCell.ContentId);
}

/// <summary>Nothing takes the item: it flies back.</summary>
/// <param name="inputCoords">Where the player let go of it, in the world.</param>
public sealed class CancelDropCommand(M2CellModel fromCell, M2CellModel? toCell, IM2Activity activity, Vector3 inputCoords) : M2Command
{
    public override void Execute()
    {
        activity.Input.ResetState();
        activity.HoldRenderer.TryHideFlyObject();
        activity.AudioService.PlaySound(AudioConstsClient.Merge2_CancelDrop);
        fromCell.Hide();
        activity.ContentItemFlyAnimator.ShowObjectAnimation(
            fromCell.ContentId.ToString(), inputCoords + Vector3.UnitY, M2ContentItemFlyAnimator.GetItemCoords(fromCell), M2ContentItemFlyAnimator.FlightLength,
            () =>
            {
                fromCell.Show();
                IsFinished = true;
            });
    }

    public override string ToString() => $"{nameof(CancelDropCommand)} fromCell={fromCell} toCell={toCell} inputCoords={inputCoords}";
}

/// <summary>The item was let go where it came from.</summary>
public sealed class CancelDropImmediateCommand(M2CellModel fromCell, M2CellModel? toCell, IM2Activity activity) : M2Command
{
    public override void Execute()
    {
        activity.Input.ResetState();
        activity.HoldRenderer.TryHideFlyObject();
        activity.AudioService.PlaySound(AudioConstsClient.Merge2_CancelDrop);
        IsFinished = true;
    }

    public override string ToString() => $"{nameof(CancelDropImmediateCommand)} fromCell={fromCell} toCell={toCell}";
}

/// <summary>Opens a box without a merge.</summary>
public sealed class BrakeBlockCommand(M2CellModel toCell, IM2Activity activity) : M2Command
{
    public override void Execute()
    {
        activity.Input.ResetState();
        toCell.Unblock();
        activity.FieldController.RecalculateBlocks();
        activity.AudioService.PlaySound(AudioConstsClient.Merge2_BrokeBlock);
        activity.Selector.Select(toCell, Merge2CellSelectionSourceEnum.Auto);
        IsFinished = true;
    }

    public override string ToString() => $"{nameof(BrakeBlockCommand)} toCell={toCell}";
}
