namespace Core.UI.Dragging;

/// <summary>Draws its icon under the pointer while it is dragged, and tells of it.</summary>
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
