namespace Core.UI.Elements;

/// <summary>Lets the image of its object be dragged to a <see cref="DropMe"/>.</summary>
public sealed class DragMe : Component, IBeginDrag, IDrag, IEndDrag, IPointerClick
{
    Action<SceneObject, SceneObject>? _dropSuccess;
    Canvas? _canvas;
    SceneObject? _icon;
    RectTransform? _plane;

    public event Action<DragMe>? Clicked;

    public bool DragOnSurfaces { get; init; } = true;

    /// <param name="dropSuccess">Told the dragged object and the one it was dropped on.</param>
    /// <param name="canvas">The canvas on which the picture is dragged.</param>
    public void Init(Action<SceneObject, SceneObject>? dropSuccess, Canvas canvas) => (_dropSuccess, _canvas) = (dropSuccess, canvas);

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (!_canvas.Exists() || SceneObject.Get<Image>() is not { } own) return;
        var image = new Image { Sprite = own.Sprite };
        _icon = SceneObject.Ui("icon").With(image, new CanvasGroup { BlocksPointer = false });
        _icon.Transform.SetParent(_canvas.Transform);
        image.SetNativeSize();
        _plane = DragOnSurfaces ? RectTransform : _canvas.RectTransform;
        OnDrag(pointer);
    }

    public void OnDrag(PointerEvent pointer) => _icon.OrNull()?.Follow(pointer, ref _plane, DragOnSurfaces);

    public void OnEndDrag(PointerEvent pointer) => Forget();

    public void OnPointerClick(PointerEvent pointer) => Clicked?.Invoke(this);

    public void OnDropSuccess(SceneObject dropTarget) => _dropSuccess?.Invoke(SceneObject, dropTarget);

    protected override void OnDisabled() => Forget();

    void Forget()
    {
        _icon.OrNull()?.Destroy();
        _icon = null;
    }
}

/// <summary>Lights up under something that is dragged, and takes it.</summary>
public sealed class DropMe : Component, IDrop, IPointerEnter, IPointerExit
{
    Action<SceneObject, SceneObject>? _dropSuccess;
    Color _normalColor;

    /// <summary>The graphic that lights up.</summary>
    public Graphic? ContainerImage { get; init; }

    /// <summary>Without it nothing can be dropped here.</summary>
    public Image? ReceivingImage { get; init; }

    public required Color HighlightColor { get; init; }

    /// <param name="dropSuccess">Told the dropped object and this one.</param>
    public void Init(Action<SceneObject, SceneObject>? dropSuccess) => _dropSuccess = dropSuccess;

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (pointer.IsDragging) Paint(HighlightColor);
    }

    public void OnPointerExit(PointerEvent pointer) => Paint(_normalColor);

    public void OnDrop(PointerEvent pointer)
    {
        Paint(_normalColor);
        if (ReceivingImage is null || !pointer.Dragged.Exists()) return;
        _dropSuccess?.Invoke(pointer.Dragged, SceneObject);
        pointer.Dragged.Get<DragMe>()?.OnDropSuccess(SceneObject);
    }

    protected override void OnEnabled()
    {
        if (ContainerImage is not null) _normalColor = ContainerImage.Color;
    }

    void Paint(Color color) => ContainerImage?.Color = color;
}

/// <summary>The picture under the finger.</summary>
static class DragIcon
{
    /// <summary>
    /// Moves the icon to the pointer, and turns it like the plane. With <paramref name="isOnSurfaces"/>, the element under the pointer becomes the
    /// plane.
    /// </summary>
    public static void Follow(this SceneObject icon, PointerEvent pointer, ref RectTransform? plane, bool isOnSurfaces)
    {
        if (isOnSurfaces && pointer.Hovered.OrNull()?.RectTransform is { } surface) plane = surface;
        // On a canvas, world coordinates are pixels.
        icon.Transform.Position = new(pointer.Position, 0);
        if (plane.Exists()) icon.Transform.Rotation = plane.Rotation;
    }
}
