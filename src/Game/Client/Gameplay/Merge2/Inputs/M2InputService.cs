using System.Numerics;
using Client.Gameplay.Merge2.Lifecycle;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Merge2.Selection;
using Core.Input;
using Core.Utilities;
using Services.Configuration;
using static Client.Gameplay.Merge2.Inputs.M2DropResultEnum;

namespace Client.Gameplay.Merge2.Inputs;

public interface IM2InputService
{
    /// <summary>The cell whose item is being dragged, or null.</summary>
    M2CellModel? HoldingItem { get; }

    Vector3 CurrentScreenCoords { get; }

    /// <summary>Where the pointer is, in the plane of the field.</summary>
    Vector3 CurrentInputWorldCoords { get; }

    /// <summary>The pointer is beside the field, where the UI covers the world.</summary>
    bool IsBesideField { get; }

    void SetActive(bool isActive);

    /// <summary>Starts to drag the cell's item. The pointer is already pressed. If the player lets go in this frame, the item falls where he did.</summary>
    void PickUp(M2CellModel cell);

    /// <summary>Ends a drag, or a press that could become one. The dragged item is visible in its cell again.</summary>
    void ResetState();
}

/// <summary>What becomes of an item that is let go over a cell.</summary>
public enum M2DropResultEnum
{
    None = 0,
    BrokeBlockAndMergeContent = 1,
    SwapContent = 2,
    MergeContent = 3,
    MoveContent = 4,
    CancelDrop = 5,
}

/// <summary>A short press selects a cell; a longer one picks its item up, and the release decides what becomes of it.</summary>
public sealed class M2InputService : IM2InputService
{
    public const string FieldPlane = "merge2_plane";

    /// <summary>How far the pointer reaches into the world.</summary>
    const float Reach = 256;

    readonly IMerge2CellSelector _cellSelector;
    readonly IM2Activity _activity;
    readonly IConfigProxy<M2FieldConfig> _config;
    readonly BoxCollider _plane;
    M2CellModel? _holdCandidate;
    bool _isActive, _isPressed, _wasPressLate, _isLetGo;

    /// <param name="lifecycle">Gives the frames.</param>
    /// <param name="cellSelector">Is told of taps and of items picked up.</param>
    /// <param name="activity">Carries the decisions out.</param>
    /// <param name="config">Says how long a press must last to pick an item up.</param>
    /// <param name="plane">Covers the field, on the layer <see cref="FieldPlane"/>.</param>
    public M2InputService(
        IMerge2Lifecycle lifecycle, IMerge2CellSelector cellSelector, IM2Activity activity, IConfigProxy<M2FieldConfig> config, BoxCollider plane)
    {
        (_cellSelector, _activity, _config, _plane) = (cellSelector, activity, config, plane);
        SetActive(false);
        lifecycle.InputTick += OnInputTick;
    }

    public M2CellModel? HoldingItem { get; private set; }
    public Vector3 CurrentScreenCoords { get; private set; }
    public Vector3 CurrentInputWorldCoords { get; private set; }
    public bool IsBesideField { get; private set; }

    public void SetActive(bool isActive)
    {
        _isActive = isActive;
        // The plane lies in the middle of the dice board, where it must not catch presses while the player is there.
        _plane.SceneObject.SetActive(isActive);
        ResetState();
    }

    public void PickUp(M2CellModel cell) => (HoldingItem, _holdCandidate, _isLetGo) = (cell, null, !_isPressed);

    public void ResetState()
    {
        HoldingItem?.Show();
        (HoldingItem, _holdCandidate, _isLetGo) = (null, null, false);
    }

    void OnInputTick(InputData input)
    {
        if (!_isActive) return;
        _isPressed = input.AnyButtonHold;
        // An item that the player let go while a command was running falls there, though the pointer has moved on.
        if (!_isLetGo) FollowPointer(input);
        _isLetGo |= HoldingItem is not null && !input.AnyButtonHold;
        var hovered = IsBesideField ? null : _activity.FieldController.GetCellModel(CurrentInputWorldCoords);
        // Also while a command is running: a press at that time must not pick up the cell that was pressed before.
        if (input.AnyButtonDown) (_holdCandidate, _wasPressLate) = (null, EngineHost.Current.Input.IsLate);
        if (_activity.CommandsProcessor.HasActiveCommands) return;
        if (input is { AnyButtonDown: true, IsHoverOverUIElementOnButtonDown: false }) _holdCandidate = hovered;
        // An order has taken the item, or the save of another device has replaced the field.
        if (HoldingItem is { HasContent: false }) ResetState();

        if (HoldingItem is { } held)
        {
            if (_isLetGo) Drop(held, hovered);
            // If that changes nothing, the item follows the pointer again.
            _isLetGo = false;
        }
        else if (input.IsHoverOverUIElementOnButtonDown) return;
        // When the machine stalls, the release may be the first frame after the press.
        else if ((input.AnyButtonHold || (input.AnyButtonUp && hovered != _holdCandidate))
            && (input.HoldDuration > _config.Config.HoldToStartDragTime || (input.AnyButtonUp && _wasPressLate))
            && _holdCandidate is { IsUnblocked: true, HasContent: true } picked)
        {
            _cellSelector.Select(picked, Merge2CellSelectionSourceEnum.DirectHold);
            PickUp(picked);
            if (input.AnyButtonUp) Drop(picked, hovered);
        }
        else if (input.AnyButtonUp && !IsBesideField) _cellSelector.Select(hovered, Merge2CellSelectionSourceEnum.DirectClick);
    }

    void FollowPointer(InputData input)
    {
        CurrentScreenCoords = input.PointerScreenCoords;
        var hit = PhysicsUtils.RaycastObject(input.LookPointRay, Reach, FieldPlane);
        IsBesideField = hit.Collider is null;
        CurrentInputWorldCoords = IsBesideField ? PhysicsUtils.RayToGroundWorldCoords(input.LookPointRay) : hit.Point;
    }

    /// <summary>Schedules one command, which also lets go of the item.</summary>
    void Drop(M2CellModel holding, M2CellModel? hovered)
    {
        switch (GetDropResult(holding, hovered))
        {
            case MoveContent:
                _activity.ScheduleMoveContent(holding, hovered!);
                break;
            case MergeContent:
                _activity.ScheduleMergeContent(holding, hovered!, CurrentInputWorldCoords);
                break;
            case SwapContent:
                _activity.ScheduleSwapContent(holding, hovered!);
                break;
            case BrokeBlockAndMergeContent:
                _activity.ScheduleBrokeBlockAndMergeContent(holding, hovered!);
                break;
            case CancelDrop when hovered is null && IsOverStock:
                _activity.RemoveCellContent(holding);
                break;
            case CancelDrop when hovered == holding:
                _activity.ScheduleCancelDropImmediate(holding, hovered);
                break;
            default:
                _activity.ScheduleCancelDrop(holding, hovered, CurrentInputWorldCoords);
                break;
        }
    }

    bool IsOverStock => _activity.ActivityScreenController.View!.DropsPanelView.RectTransform!.ScreenRect.Contains(CurrentScreenCoords.ToVector2XY());

    /// <summary>All the rules for dropping an item on a cell.</summary>
    public static M2DropResultEnum GetDropResult(M2CellModel holding, M2CellModel? target)
    {
        if (target is null || target == holding || !holding.HasContent) return CancelDrop;
        bool isPair = target.ContentId == holding.ContentId && !M2Utils.IsContentMaxedOut(holding.ContentId);
        if (target.IsUnblocked)
            return !target.HasContent ? MoveContent : isPair ? MergeContent : target.ContentId != holding.ContentId ? SwapContent : CancelDrop;
        return isPair && M2Utils.IsBlockLevelBrakeable(target.BlockLevel) ? BrokeBlockAndMergeContent : CancelDrop;
    }
}
