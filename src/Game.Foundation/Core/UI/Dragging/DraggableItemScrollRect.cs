namespace Core.UI.Dragging;

/// <summary>
/// A list whose items can be pulled out upwards. Any other drag on an item scrolls; one that begins beside the items, or on an item that can't be
/// dragged, does nothing.
/// </summary>
public sealed class DraggableItemScrollRect : ScrollArea
{
    /// <summary>Pixels upwards after which the item comes along.</summary>
    const float PullOut = 32;

    IDraggable? _draggable;
    float _startY;
    bool _isDraggingItem;

    public override void OnBeginDrag(PointerEvent pointer)
    {
        _draggable = UiPointer.At(pointer.PressPosition)?.GetInParents<IDraggable>();
        if (_draggable is not { DragEnabled: true })
        {
            _draggable = null;
            return;
        }
        _startY = pointer.Position.Y;
        _draggable.DraggingPlane = SceneObject.GetInParents<Canvas>()?.RectTransform;
        _draggable.DragBegin(pointer);
        base.OnBeginDrag(pointer);
    }

    public override void OnDrag(PointerEvent pointer)
    {
        if (_draggable is null) return;
        _isDraggingItem |= pointer.Position.Y - _startY > PullOut;
        if (_isDraggingItem) _draggable.DragStep(pointer);
        else base.OnDrag(pointer);
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        if (_draggable is null) return;
        _isDraggingItem = false;
        _draggable.DragEnd(pointer);
        _draggable = null;
        base.OnEndDrag(pointer);
    }
}
