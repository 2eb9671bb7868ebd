namespace Core.UI.Dragging;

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
    /// <param name="canvas">Over which the picture is dragged.</param>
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
