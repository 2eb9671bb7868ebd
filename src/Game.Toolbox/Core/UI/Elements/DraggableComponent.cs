namespace Core.UI.Elements;

/// <summary>Something that the player can pull out of a list.</summary>
public interface IDraggable
{
    /// <summary>The plane on which its picture is dragged.</summary>
    RectTransform? DraggingPlane { set; }

    bool DragEnabled { get; }

    /// <summary>Asked whether it may be dragged now.</summary>
    Func<bool> DragCondition { set; }

    event Action<PointerEvent>? DraggingStart;
    event Action<PointerEvent>? Dragging;
    event Action<PointerEvent>? DraggingEnd;
    event Action<PointerEvent>? PointerDown;
    event Action<PointerEvent>? PointerUp;
    event Action<PointerEvent>? Clicked;

    void DragBegin(PointerEvent pointer);
    void DragStep(PointerEvent pointer);
    void DragEnd(PointerEvent pointer);
}

/// <summary>Draws its icon under the pointer while it is dragged, and raises the events.</summary>
public abstract class DraggableComponent : Component, IDraggable, IPointerDown, IPointerUp, IPointerClick
{
    RectTransform? _draggingPlane;
    SceneObject? _icon;

    public event Action<PointerEvent>? DraggingStart;
    public event Action<PointerEvent>? Dragging;
    public event Action<PointerEvent>? DraggingEnd;
    public event Action<PointerEvent>? PointerDown;
    public event Action<PointerEvent>? PointerUp;
    public event Action<PointerEvent>? Clicked;

    public required Template DragIconTemplate { get; init; }
    public bool DragOnSurfaces { get; init; }
    public RectTransform? DraggingPlane { set => _draggingPlane = value; }
    public Func<bool> DragCondition { private get; set; } = static () => true;
    public bool DragEnabled => DragCondition();

    public void DragBegin(PointerEvent pointer) => DraggingStart?.Invoke(pointer);

    public void DragStep(PointerEvent pointer)
    {
        if (!_icon.Exists())
        {
            _icon = DragIconTemplate.Make();
            _icon.Transform.SetParent(_draggingPlane);
            _icon.Transform.SetAsLastSibling();
        }
        _icon.Follow(pointer, ref _draggingPlane, DragOnSurfaces);
        Dragging?.Invoke(pointer);
    }

    public void DragEnd(PointerEvent pointer)
    {
        DraggingEnd?.Invoke(pointer);
        _icon.OrNull()?.Destroy();
        _icon = null;
        AfterDragEnd(pointer);
    }

    public void OnPointerDown(PointerEvent pointer) => PointerDown?.Invoke(pointer);
    public void OnPointerUp(PointerEvent pointer) => PointerUp?.Invoke(pointer);
    public void OnPointerClick(PointerEvent pointer) => Clicked?.Invoke(pointer);

    protected abstract void AfterDragEnd(PointerEvent pointer);
}

/// <summary>
/// A list whose items can be pulled out upwards. Any other drag on an item scrolls; one that begins beside the items, or on an item that can't be
/// dragged, does nothing.
/// </summary>
public sealed class DraggableItemScrollRect : ScrollArea
{
    /// <summary>After this many pixels upwards, the item is pulled out of the list.</summary>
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
