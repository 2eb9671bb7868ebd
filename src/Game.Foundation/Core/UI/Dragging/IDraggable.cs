namespace Core.UI.Dragging;

/// <summary>Something that the player can pull out of a list.</summary>
public interface IDraggable
{
    /// <summary>On which its picture is dragged.</summary>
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
