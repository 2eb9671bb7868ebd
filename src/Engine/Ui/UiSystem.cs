using System.Numerics;

namespace Engine;

/// <summary>All canvases: what lies under the pointer, who is told, and when layouts settle.</summary>
sealed class UiSystem
{
    readonly List<Canvas> _canvases = [];
    readonly List<LayoutGroup> _unsettled = [];
    bool _settling;
    Vector2 _screen;

    /// <summary>Those that are shown, back to front.</summary>
    public IReadOnlyList<Canvas> Canvases => _canvases;

    public PointerDispatcher Pointer { get; } = new();

    public void Add(Canvas canvas)
    {
        int place = _canvases.Count;
        while (place > 0 && _canvases[place - 1].SortingOrder > canvas.SortingOrder) place--;
        _canvases.Insert(place, canvas);
    }

    public void Remove(Canvas canvas) => _canvases.Remove(canvas);

    public void Resort(Canvas canvas)
    {
        if (_canvases.Remove(canvas)) Add(canvas);
    }

    public void FitScreen()
    {
        if (_screen == Screen.Size) return;
        _screen = Screen.Size;
        foreach (var canvas in _canvases) canvas.FitScreen();
    }

    // ---- what lies under a point -----------------------------------------------------------

    /// <summary>The foremost pointer target there, or null. What a list does not show yet is hidden by the list.</summary>
    public SceneObject? Hit(Vector2 pixel)
    {
        for (int i = _canvases.Count - 1; i >= 0; i--)
            if (Hit(_canvases[i].Transform, pixel, null) is { } found) return ScrollArea.Shown(found);
        return null;
    }

    /// <summary>All pointer targets there, foremost first.</summary>
    public void HitAll(Vector2 pixel, List<SceneObject> found)
    {
        for (int i = _canvases.Count - 1; i >= 0; i--) Hit(_canvases[i].Transform, pixel, found);
    }

    static SceneObject? Hit(Transform place, Vector2 pixel, List<SceneObject>? all)
    {
        var owner = place.SceneObject;
        if (!owner.ActiveInTree) return null;
        if (owner.Get<CanvasGroup>() is { Enabled: true, BlocksPointer: false }) return null;
        if (owner.Get<ClipArea>() is { Enabled: true } clip && !clip.ScreenRect.Contains(pixel)) return null;
        for (int i = place.Children.Count - 1; i >= 0; i--)
            if (Hit(place.Children[i], pixel, all) is { } child && all is null) return child;
        if (owner.Get<Graphic>() is not { Enabled: true, IsPointerTarget: true } graphic || !Contains(graphic, pixel)) return null;
        all?.Add(owner);
        return owner;
    }

    static bool Contains(Graphic graphic, Vector2 pixel)
    {
        if (!graphic.GoesBeyondScreen && !Screen.SafeArea.Contains(pixel)) return false;
        if (!Matrix4x4.Invert(graphic.Transform.ToWorld, out var toLocal)) return false;
        var local = Vector3.Transform(new Vector3(pixel, graphic.Transform.Position.Z), toLocal);
        return graphic.Hits(new(local.X, local.Y));
    }

    // ---- layouts ---------------------------------------------------------------------------

    public void Invalidate(LayoutGroup layout)
    {
        if (layout.IsUnsettled) return;
        layout.IsUnsettled = true;
        _unsettled.Add(layout);
    }

    /// <summary>Also called before a rectangle is read, so that nobody sees a layout that is still to come.</summary>
    public void SettleLayouts()
    {
        if (_unsettled.Count == 0 || _settling) return;
        _settling = true;
        try
        {
            // A layout may resize what another one has placed; a handful of rounds settles all that can settle.
            for (int i = 0, most = _unsettled.Count * 8 + 64; i < _unsettled.Count && i < most; i++)
            {
                var layout = _unsettled[i];
                layout.IsUnsettled = false;
                if (layout.IsActiveAndEnabled) layout.Settle();
            }
            foreach (var layout in _unsettled) layout.IsUnsettled = false;
        }
        finally
        {
            _unsettled.Clear();
            _settling = false;
        }
    }
}
