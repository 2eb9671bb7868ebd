using System.Numerics;

namespace Core.UI.Layout;

public enum LayoutTypeEnum
{
    ByCount = 0,
    ByPercent = 1,
}

/// <summary>Derives a size from that of the screen, and passes it on through its events.</summary>
public sealed class UISizeByCanvasSizePercentComponent : Component
{
    public bool IsUpdatedManually { get; init; }
    public LayoutTypeEnum LayoutType { get; init; }

    /// <summary>How many elements fit side by side.</summary>
    public int CountAcross { get; init; } = 1;

    /// <summary>How many elements fit above each other.</summary>
    public int CountDown { get; init; } = 1;

    public float SizePercentX { get; init; } = 100;
    public float SizePercentY { get; init; } = 100;

    /// <summary>If set, its size is used instead of the screen's.</summary>
    public RectTransform? BaseRect { get; init; }

    public EngineEventFloat WidthChanged { get; } = new();
    public EngineEventFloat HeightChanged { get; } = new();
    public EngineEvent<Vector2> SizeChanged { get; } = new();

    /// <summary>The width twice: for squares.</summary>
    public EngineEvent<Vector2> SizeChangedXX { get; } = new();

    /// <summary>The height twice.</summary>
    public EngineEvent<Vector2> SizeChangedYY { get; } = new();

    public void Rebuild()
    {
        var whole = BaseRect.Exists() ? BaseRect.Size : Canvas.Size;
        var size = LayoutType == LayoutTypeEnum.ByCount
            ? whole / new Vector2(CountAcross, CountDown)
            : whole * new Vector2(SizePercentX, SizePercentY) * 0.01f;
        WidthChanged.Invoke(size.X);
        HeightChanged.Invoke(size.Y);
        SizeChanged.Invoke(size);
        SizeChangedXX.Invoke(new(size.X));
        SizeChangedYY.Invoke(new(size.Y));
    }

    protected override void OnStart()
    {
        if (!IsUpdatedManually) Rebuild();
    }
}

/// <summary>Tells how much finer a picture has to be drawn than it was made for.</summary>
public sealed class PPUUpdateComponent : Component
{
    public bool IsUpdateEnabled { get; set; } = true;

    /// <summary>Compares the widths, otherwise the heights.</summary>
    public bool UseWidth { get; init; }

    public float ReferenceWidth { get; init; }
    public float ReferenceHeight { get; init; }

    public EngineEventFloat PPUUpdated { get; } = new();

    public void UpdateByCurrentSize(Vector2 size)
    {
        if (IsUpdateEnabled) PPUUpdated.Invoke(UseWidth ? ReferenceWidth / size.X : ReferenceHeight / size.Y);
    }
}
