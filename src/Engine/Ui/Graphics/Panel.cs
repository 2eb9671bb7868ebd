namespace Engine;

/// <summary>A rounded plate that fills its rectangle.</summary>
public sealed class Panel : Graphic
{
    public PlateStyle Style { get; set; } = new();

    protected internal override void Paint(IUiPainter painter) => painter.Plate(FilledRect, Style, Color);
}
