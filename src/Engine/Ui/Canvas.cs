using System.Numerics;

namespace Engine;

/// <summary>
/// A layer of interface over the whole screen. Everything below its object is laid out in units of a 1080 × 1920 reference and drawn in
/// sibling order; canvases themselves lie over each other by <see cref="SortingOrder"/>.
/// </summary>
public sealed class Canvas : Component
{
    public static readonly Vector2 Reference = new(1080, 1920);
    const float Match = 0.5f, Narrowest = 9f / 21;

    int _sortingOrder;

    /// <summary>Higher ones lie in front.</summary>
    public int SortingOrder
    {
        get => _sortingOrder;
        set
        {
            if (_sortingOrder == value) return;
            _sortingOrder = value;
            if (IsActiveAndEnabled) EngineHost.Current.Ui.Resort(this);
        }
    }

    /// <summary>Units of the canvas in one pixel.</summary>
    public static float UnitsPerPixel
    {
        get
        {
            // The height beyond 21:9 gives the layout more room but changes no sizes.
            float a = Reference.X / Screen.Width, b = Reference.Y / MathF.Min(Screen.Height, Screen.Width / Narrowest);
            return a + (b - a) * Match;
        }
    }

    /// <summary>The whole screen in units: 951 wide and 2220 or more high on narrow ones, 1260 × 1680 on the widest.</summary>
    public static Vector2 Size => Screen.Size * UnitsPerPixel;

    /// <summary>The whole window in the same units.</summary>
    public static Vector2 WindowSize => Screen.Window.Size * UnitsPerPixel;

    /// <summary>An object that covers the screen and holds a canvas.</summary>
    public static SceneObject Make(string name, int sortingOrder = 0)
    {
        var made = SceneObject.Ui(name);
        made.Add(new Canvas { SortingOrder = sortingOrder });
        return made;
    }

    /// <summary>Draws everything below this object, back to front.</summary>
    public void Paint(IUiPainter painter) => Paint(Transform, painter, 1, Screen.Edge);

    static void Paint(Transform place, IUiPainter painter, float alpha, Rect? clip)
    {
        var owner = place.SceneObject;
        if (!owner.ActiveInTree) return;
        if (owner.Get<CanvasGroup>() is { Enabled: true } group) alpha *= group.Alpha;
        if (alpha <= 0.002f) return;
        if (owner.Get<ClipArea>() is { Enabled: true } area) clip = area.CutFrom(clip);
        if (clip is { Width: <= 0 } or { Height: <= 0 }) return;

        if (owner.Get<Graphic>() is { Enabled: true } graphic)
        {
            var m = place.ToWorld;
            painter.Place(new(m.M11, m.M12, m.M21, m.M22, m.M41, m.M42), alpha, graphic.GoesBeyondScreen && clip == Screen.Edge ? null : clip);
            try { graphic.Paint(painter); }
            catch (Exception error)
            {
                // It would fail again in every frame.
                graphic.Enabled = false;
                EngineConsole.Error($"\"{owner.Name}\" can't be drawn and is hidden.", error);
            }
        }
        for (int i = 0; i < place.Children.Count; i++) Paint(place.Children[i], painter, alpha, clip);
    }

    /// <summary>Called when the screen has changed its size.</summary>
    internal void FitScreen()
    {
        RectTransform!.MarkChanged();
        RectTransform.InvalidateLayouts();
    }

    protected override void OnEnabled()
    {
        RectTransform!.CoversScreen = true;
        FitScreen();
        EngineHost.Current.Ui.Add(this);
    }

    protected override void OnDisabled() => EngineHost.Current.Ui.Remove(this);
}
