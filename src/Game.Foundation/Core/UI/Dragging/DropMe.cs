namespace Core.UI.Dragging;

/// <summary>Lights up under something that is dragged, and takes it.</summary>
public sealed class DropMe : Component, IDrop, IPointerEnter, IPointerExit
{
    Action<SceneObject, SceneObject>? _dropSuccess;
    Color _normalColor;

    /// <summary>Lights up.</summary>
    public Graphic? ContainerImage { get; init; }

    /// <summary>Without it nothing is taken.</summary>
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
        if (ContainerImage != null) _normalColor = ContainerImage.Color;
    }

    void Paint(Color color)
    {
        if (ContainerImage != null) ContainerImage.Color = color;
    }
}
