using System.Numerics;

namespace Core.UI.Layout;

/// <summary>Bands along the edges of the screen that the interface leaves free, for example for a banner.</summary>
public interface ICanvasOffsetsProvider
{
    CanvasOffsets Offsets { get; }

    /// <summary>With the new ones.</summary>
    event Action<CanvasOffsets>? OffsetsChanged;
}

public readonly record struct CanvasOffsets(float Top, float Right, float Bottom, float Left)
{
    public static CanvasOffsets operator *(CanvasOffsets offsets, Vector2 factor) =>
        new(offsets.Top * factor.Y, offsets.Right * factor.X, offsets.Bottom * factor.Y, offsets.Left * factor.X);
}

/// <summary>Nobody needs a band.</summary>
public sealed class DefaultCanvasOffsets : ICanvasOffsetsProvider
{
    public CanvasOffsets Offsets => default;
    public event Action<CanvasOffsets>? OffsetsChanged { add { } remove { } }
}

/// <summary>Lets a feature reserve a part of the screen at run time: all panels follow the offsets of the current provider.</summary>
public sealed class CanvasOffsetsProxy(ICanvasOffsetsProvider provider) : ICanvasOffsetsProvider
{
    ICanvasOffsetsProvider _provider = provider;

    public event Action<CanvasOffsets>? OffsetsChanged;

    public CanvasOffsets Offsets => _provider.Offsets;

    public void SetCanvasOffsetProvider(ICanvasOffsetsProvider provider)
    {
        _provider.OffsetsChanged -= Relay;
        _provider = provider;
        _provider.OffsetsChanged += Relay;
        Relay(provider.Offsets);
    }

    void Relay(CanvasOffsets offsets) => OffsetsChanged?.Invoke(offsets);
}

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

    protected override void OnDestroyed() => _provider?.OffsetsChanged -= OnOffsetsChanged;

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

    /// <summary>The provider gives the offsets in units of the canvas.</summary>
    void OnOffsetsChanged(CanvasOffsets offsets) => ExtraOffsetTRBL = offsets * UIUtils.GetScreenToCanvasRatios();
}
