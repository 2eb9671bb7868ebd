namespace Engine;

/// <summary>Catches the pointer and shows nothing.</summary>
public sealed class TouchArea : Graphic
{
    public TouchArea() => IsPointerTarget = true;

    protected internal override void Paint(IUiPainter painter) { }
}
