using System.Numerics;

namespace Engine;

/// <summary>
/// The place of a thing on a canvas: a rectangle held by anchors (0 to 1 of the parent's rectangle). Its
/// <see cref="Transform.Position"/> is the pivot's place on the screen in pixels, from the bottom left.
/// </summary>
public sealed class RectTransform : Transform
{
    Vector2 _anchorMin = new(0.5f), _anchorMax = new(0.5f), _pivot = new(0.5f), _anchored, _sizeDelta = new(100), _size;
    float _depth;

    internal RectTransform(SceneObject owner) : base(owner) { }

    public Vector2 AnchorMin { get => _anchorMin; set => Set(ref _anchorMin, value); }
    public Vector2 AnchorMax { get => _anchorMax; set => Set(ref _anchorMax, value); }
    public Vector2 Pivot { get => _pivot; set => Set(ref _pivot, value); }

    /// <summary>The pivot's offset from the anchors. Where they lie apart, it counts from the point between them that matches the pivot.</summary>
    public Vector2 AnchoredPosition { get => _anchored; set => Set(ref _anchored, value); }

    /// <summary>How much larger than the space between the anchors; the size itself while the anchors lie together.</summary>
    public Vector2 SizeDelta { get => _sizeDelta; set => Set(ref _sizeDelta, value); }

    /// <summary>The lower left corner, measured from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => _anchored - _sizeDelta * _pivot;
        set => SetOffsets(value, OffsetMax);
    }

    /// <summary>The upper right corner, measured from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => _anchored + _sizeDelta * (Vector2.One - _pivot);
        set => SetOffsets(OffsetMin, value);
    }

    /// <summary>Width and height in units of the canvas.</summary>
    public Vector2 Size
    {
        get
        {
            SettleLayouts();
            _ = ToWorld;
            return _size;
        }
    }

    /// <summary>The own rectangle as seen from the pivot.</summary>
    public Rect Rect => new(-_pivot * Size, Size);

    /// <summary>The rectangle that encloses this one on the screen, in pixels.</summary>
    public Rect ScreenRect
    {
        get
        {
            var rect = Rect;
            Vector2 a = Corner(rect.X, rect.Y), b = Corner(rect.MaxX, rect.Y), c = Corner(rect.X, rect.MaxY), d = Corner(rect.MaxX, rect.MaxY);
            var min = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
            return new(min, Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)) - min);

            Vector2 Corner(float x, float y)
            {
                var corner = ToWorldPoint(new(x, y, 0));
                return new(corner.X, corner.Y);
            }
        }
    }

    public override Vector3 LocalPosition
    {
        get => new(Reference() + _anchored, _depth);
        set
        {
            Check(value, nameof(LocalPosition));
            _depth = value.Z;
            AnchoredPosition = new Vector2(value.X, value.Y) - Reference();
            MarkChanged();
        }
    }

    /// <summary>Gives a size whatever the anchors are.</summary>
    public void SetSize(Vector2 size) => SizeDelta = size - ParentSize * (_anchorMax - _anchorMin);

    /// <summary>Fills the parent, less these margins.</summary>
    public RectTransform Fill(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        (AnchorMin, AnchorMax) = (Vector2.Zero, Vector2.One);
        SetOffsets(new(left, bottom), new(-right, -top));
        return this;
    }

    /// <summary>Holds a fixed size at one point of the parent (0 to 1), moved by an offset.</summary>
    public RectTransform Place(float anchorX, float anchorY, float x, float y, float width, float height)
    {
        AnchorMin = AnchorMax = new(anchorX, anchorY);
        (AnchoredPosition, SizeDelta) = (new(x, y), new(width, height));
        return this;
    }

    Vector2 ParentSize => (Parent as RectTransform)?.Size ?? Vector2.Zero;

    /// <summary>Where the anchored position starts, seen from the parent's pivot.</summary>
    Vector2 Reference()
    {
        if (Parent is not RectTransform parent) return Vector2.Zero;
        var size = parent.Size;
        return size * (_anchorMin + (_anchorMax - _anchorMin) * _pivot - parent._pivot);
    }

    void SetOffsets(Vector2 min, Vector2 max)
    {
        SizeDelta = max - min;
        AnchoredPosition = min + _sizeDelta * _pivot;
    }

    void Set(ref Vector2 field, Vector2 value)
    {
        Check(new(value, 0), "A measure");
        if (field == value) return;
        field = value;
        MarkChanged();
        InvalidateLayouts();
    }

    /// <summary>Asks the layouts that depend on this rectangle to settle anew: its own and its parent's.</summary>
    internal void InvalidateLayouts()
    {
        SceneObject.Get<LayoutGroup>()?.Invalidate();
        if (Parent is { SceneObject: { } above }) above.Get<LayoutGroup>()?.InvalidateBy(this);
    }

    private protected override void OnChildrenChanged() => SceneObject.Get<LayoutGroup>()?.Invalidate();
    private protected override void OnMoved() => SceneObject.Get<LayoutGroup>()?.Invalidate();

    private protected override void SettleLayouts() => EngineHost.Current.Ui.SettleLayouts();

    /// <summary>Set by a canvas: this rectangle always covers the screen, whatever else is set here.</summary>
    internal bool CoversScreen { get; set; }

    private protected override void Settle()
    {
        if (CoversScreen)
        {
            _anchorMin = _anchorMax = _pivot = new(0.5f);
            (_sizeDelta, _anchored, _depth) = (Canvas.Size, Screen.Size / 2 - Reference(), 0);
            SettleScale(new(1 / Canvas.UnitsPerPixel));
        }
        _size = ParentSize * (_anchorMax - _anchorMin) + _sizeDelta;
    }
}
