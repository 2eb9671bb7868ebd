using System.Numerics;

namespace Engine;

/// <summary>
/// Places the active children of its object, in sibling order. It settles by itself before the frame is drawn, and at once when somebody
/// reads a rectangle.
/// </summary>
public abstract class LayoutGroup : Component
{
    readonly List<RectTransform> _members = [];
    bool _arranging, _fitsWidth, _fitsHeight;
    Insets _padding;
    Vector2 _spacing, _align = new(0.5f);

    public Insets Padding { get => _padding; set => Set(ref _padding, value); }

    /// <summary>Between neighbours, across and up.</summary>
    public Vector2 Spacing { get => _spacing; set => Set(ref _spacing, value); }

    /// <summary>Where the content lies in space that is left over: (0, 0) is the lower left, (1, 1) the upper right.</summary>
    public Vector2 Align { get => _align; set => Set(ref _align, value); }

    /// <summary>The own rectangle takes the width of the content.</summary>
    public bool FitsWidth { get => _fitsWidth; set => Set(ref _fitsWidth, value); }

    /// <summary>The own rectangle takes the height of the content.</summary>
    public bool FitsHeight { get => _fitsHeight; set => Set(ref _fitsHeight, value); }

    internal bool IsUnsettled { get; set; }

    /// <summary>What the children need together, padding included.</summary>
    public Vector2 Measure()
    {
        Collect();
        return MeasureContent(_members) + new Vector2(Padding.Left + Padding.Right, Padding.Bottom + Padding.Top);
    }

    /// <summary>Requests a new layout. Properties do so by themselves when they change.</summary>
    public void Invalidate()
    {
        if (IsActiveAndEnabled && !_arranging) EngineHost.Current.Ui.Invalidate(this);
    }

    internal void InvalidateBy(RectTransform child)
    {
        if (child.SceneObject.Get<LayoutElement>() is not { IsIgnored: true }) Invalidate();
    }

    internal void Settle()
    {
        _arranging = true;
        try
        {
            Collect();
            var rect = RectTransform!;
            if (FitsWidth || FitsHeight)
            {
                var (needed, size) = (Measure(), rect.Size);
                rect.SetSize(new(FitsWidth ? needed.X : size.X, FitsHeight ? needed.Y : size.Y));
            }
            Arrange(_members, rect.Size - new Vector2(Padding.Left + Padding.Right, Padding.Bottom + Padding.Top));
        }
        finally { _arranging = false; }
        // The layout around this one has to know its new size.
        if ((FitsWidth || FitsHeight) && RectTransform!.Parent is { } above) above.SceneObject.Get<LayoutGroup>()?.Invalidate();
    }

    protected abstract Vector2 MeasureContent(List<RectTransform> members);

    /// <param name="space">Inside the padding.</param>
    protected abstract void Arrange(List<RectTransform> members, Vector2 space);

    /// <summary>What an element needs: what it asks for, what its own layout or text needs, or the size it has.</summary>
    /// <param name="width">The width that it will get, if that is known already.</param>
    protected static Vector2 SizeOf(RectTransform member, float? width = null)
    {
        var owner = member.SceneObject;
        if (owner.Get<LayoutElement>()?.Preferred is { } preferred) return preferred;
        if (owner.Get<LayoutGroup>() is { } inner && (inner.FitsWidth || inner.FitsHeight))
        {
            var (needed, own) = (inner.Measure(), member.Size);
            return new(inner.FitsWidth ? needed.X : own.X, inner.FitsHeight ? needed.Y : own.Y);
        }
        if (owner.Get<Label>() is not { } label || owner.Get<LayoutElement>() is not { FitsText: true }) return member.Size;
        float line = width ?? member.Size.X;
        var text = label.SizeAt(line);
        return label.Wraps ? text with { X = line } : text;
    }

    protected static float FlexibleOf(RectTransform member) => member.SceneObject.Get<LayoutElement>()?.Flexible ?? 0;

    /// <summary>Puts a child so that its lower left corner lies here, counted from the lower left inside the padding.</summary>
    protected void Put(RectTransform member, Vector2 corner, Vector2 size)
    {
        member.AnchorMin = member.AnchorMax = Vector2.Zero;
        member.SizeDelta = size;
        member.AnchoredPosition = corner + new Vector2(Padding.Left, Padding.Bottom) + size * member.Pivot;
    }

    void Collect()
    {
        _members.Clear();
        for (int i = 0; i < Transform.Children.Count; i++)
            if (Transform.Children[i] is RectTransform { SceneObject: { ActiveSelf: true } child } rect
                && child.Get<LayoutElement>() is not { IsIgnored: true })
                _members.Add(rect);
    }

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        if (Created) Invalidate();
    }

    protected override void OnEnabled() => Invalidate();
}
