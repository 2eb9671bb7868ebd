using System.Numerics;

namespace Core.UI.SafeAreas;

public interface ISafeAreaComponent
{
    /// <summary>In pixels.</summary>
    CanvasOffsets ExtraOffsetTRBL { set; }
}

/// <summary>Keeps a full-screen panel inside the part of the screen that belongs to the interface.</summary>
public sealed class SafeAreaComponent : Component, ISafeAreaComponent
{
    ICanvasOffsetsProvider? _provider;
    Rect _lastSafeArea;
    CanvasOffsets _extraOffsets;
    bool _isDirty;

    public CanvasOffsets ExtraOffsetTRBL
    {
        set => (_extraOffsets, _isDirty) = (value, true);
    }

    protected override void OnStart()
    {
        _provider = GlobalRegs.Regs.Resolve<ICanvasOffsetsProvider>();
        if (_provider is null) return;
        _provider.OffsetsChanged += OnOffsetsChanged;
        OnOffsetsChanged(_provider.Offsets);
    }

    protected override void OnDestroyed()
    {
        if (_provider != null) _provider.OffsetsChanged -= OnOffsetsChanged;
    }

    protected override void OnUpdate(float delta)
    {
        var safeArea = Screen.SafeArea;
        if (safeArea == _lastSafeArea && !_isDirty) return;
        (_lastSafeArea, _isDirty) = (safeArea, false);

        var panel = RectTransform!;
        panel.AnchorMin = (safeArea.Min + new Vector2(_extraOffsets.Left, _extraOffsets.Bottom)) / Screen.Size;
        panel.AnchorMax = (safeArea.Max - new Vector2(_extraOffsets.Right, _extraOffsets.Top)) / Screen.Size;
        panel.OffsetMin = panel.OffsetMax = Vector2.Zero;
    }

    /// <summary>They come in units of the canvas.</summary>
    void OnOffsetsChanged(CanvasOffsets offsets) => ExtraOffsetTRBL = offsets * (1 / Canvas.UnitsPerPixel);
}
