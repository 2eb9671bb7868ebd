using System.Numerics;

namespace Engine;

/// <summary>
/// Lets its content be dragged, thrown and wheeled. Put a <see cref="ClipArea"/> and a pointer target on the same object; the content is a child.
/// A thing of which too little is in view can't be pressed: a tap on it brings it into view. While a thrown list flies, a tap only stops it.
/// </summary>
public class ScrollArea : Component, IBeginDrag, IDrag, IEndDrag, IPointerScroll, IPointerClick
{
    const float Friction = 4, SpringSpeed = 12, WheelStep = 160;

    /// <summary>Units of the canvas a second, below which a list seems to stand still.</summary>
    const float Slow = 40;

    /// <summary>Seconds after which a player has noticed that a thrown list stands still by itself.</summary>
    const float Reaction = 0.2f;

    Vector2 _speed, _lastPosition;
    bool _held, _isThrown;
    float _lastFrame;
    double _flewAt;
    int _draggedIn;
    SceneObject? _wanted;

    /// <summary>The child that moves.</summary>
    public RectTransform? Content { get; set; }

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>How far its start and its end are faded, in units of the canvas. What lies there doesn't count as seen.</summary>
    public (float Start, float End) Soft { get; init; }

    /// <summary>The share of a thing at the start and at the end that has to be seen before it can be pressed.</summary>
    public (float Start, float End) Seen { get; init; } = (0.5f, 0.5f);

    /// <summary>A tap on the thrown list only stops it. Not needed where a tap on the wrong thing costs nothing.</summary>
    public bool StopsFirst { get; init; } = true;

    /// <summary>Raised when the content has moved, for whatever reason, with the new <see cref="Position"/>.</summary>
    public EngineEvent<Vector2> Moved { get; } = new();

    /// <summary>0 shows the start (left, top), 1 the end.</summary>
    public Vector2 Position
    {
        get
        {
            var (start, room) = (Start, Room);
            if (!Content.Exists()) return Vector2.Zero;
            var moved = Content.AnchoredPosition - start;
            return new(room.X > 0 ? -moved.X / room.X : 0, room.Y > 0 ? moved.Y / room.Y : 0);
        }
        set
        {
            if (!Content.Exists()) return;
            Rest();
            var room = Room;
            Content.AnchoredPosition = Start + new Vector2(-room.X * Math.Clamp(value.X, 0, 1), room.Y * Math.Clamp(value.Y, 0, 1));
        }
    }

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        _held = true;
        Rest();
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!Content.Exists()) return;
        var way = Allowed(pointer.Delta * Canvas.UnitsPerPixel);
        // Past its end the content follows the pointer only a little.
        if (Beyond() != Vector2.Zero) way *= 0.35f;
        Content.AnchoredPosition += way;
        _draggedIn = EngineTime.Frame;
        // Part of the way that is seen right after a long frame was made during that frame.
        float time = MathF.Max(EngineTime.UnscaledDelta, _lastFrame);
        if (time > 0) _speed = Vector2.Lerp(_speed, way / time, 0.5f);
    }

    public virtual void OnEndDrag(PointerEvent pointer) => (_held, _isThrown) = (false, true);

    public virtual void OnPointerScroll(PointerEvent pointer, float notches)
    {
        (_wanted, _isThrown) = (null, false);
        _speed += Allowed(Vertical ? new Vector2(0, -notches) : new Vector2(notches, 0)) * (WheelStep * Friction);
    }

    /// <summary>Brings something in the list into view.</summary>
    public void Show(SceneObject thing) => _wanted = thing;

    public void OnPointerClick(PointerEvent pointer)
    {
        var found = new List<SceneObject>();
        UiPointer.HitAll(pointer.Position, found);
        _wanted = found.Select(HalfSeen).FirstOrDefault(static thing => thing is not null);
    }

    /// <summary>The object that gets a press on this element: its list while that flies, or shows too little of it; or else the element.</summary>
    internal static SceneObject Shown(SceneObject element) =>
        element.GetInParents<ScrollArea>() is { } list && (list.IsFlying || list.HalfSeen(element) is not null) ? list.SceneObject : element;

    /// <summary>Not after the wheel: a player who turns it is aiming with the pointer at the same time.</summary>
    bool IsFlying => StopsFirst && _isThrown && (_speed.Length() > Slow || EngineTime.RealNow - _flewAt < Reaction);

    protected override void OnLateUpdate(float delta)
    {
        if (!_held) Glide(EngineTime.UnscaledDelta);
        // If the pointer stops before it lets go, the list isn't thrown.
        else if (_draggedIn != EngineTime.Frame) _speed /= 2;
        _lastFrame = EngineTime.UnscaledDelta;
        var position = Position;
        if (position == _lastPosition) return;
        _lastPosition = position;
        Moved.Invoke(position);
    }

    /// <summary>A list that is switched off isn't told of the end of its drag.</summary>
    protected override void OnDisabled()
    {
        _held = false;
        Rest();
    }

    void Glide(float time)
    {
        if (!Content.Exists()) return;
        // A list that was thrown stops under the finger.
        if (EngineHost.Current.Input.WasPressed() && UiPointer.Hovered?.GetInParents<ScrollArea>() == this) (_speed, _isThrown) = (Vector2.Zero, false);
        if (_wanted.Exists() && WayTo(_wanted) is var way && way != Vector2.Zero) Content.AnchoredPosition += Spring(way);
        else _wanted = null;
        var beyond = Beyond();
        // A list that comes back from beyond its end moves too.
        if (MathF.Max(_speed.Length(), beyond.Length() * SpringSpeed) > Slow) _flewAt = EngineTime.RealNow;
        if (beyond != Vector2.Zero)
        {
            Content.AnchoredPosition -= Spring(beyond);
            _speed *= MathF.Exp(-SpringSpeed * time);
        }
        if (_speed.LengthSquared() < 1) return;
        Content.AnchoredPosition += _speed * time;
        _speed *= MathF.Exp(-Friction * time);

        Vector2 Spring(Vector2 rest) => rest * (rest.Length() < 0.5f ? 1 : 1 - MathF.Exp(-SpringSpeed * time));
    }

    /// <summary>Stops it where it is.</summary>
    void Rest() => (_speed, _wanted, _isThrown) = (Vector2.Zero, null, false);

    /// <summary>The thing in the list to which this element belongs, if too little of it is in view to be pressed; otherwise null.</summary>
    SceneObject? HalfSeen(SceneObject element)
    {
        if (!Content.Exists() || !element.Transform.IsWithin(Content)) return null;
        var place = element.Transform;
        while (place != Content && place.SceneObject.Get<IPointerClick>() is null) place = place.Parent!;
        if (place == Content) return null;
        var share = WayTo(place.SceneObject) / Place(place.SceneObject).Size;
        bool isHidden = MathF.Max(share.X, -share.Y) > 1 - Seen.Start || MathF.Max(-share.X, share.Y) > 1 - Seen.End;
        return isHidden ? place.SceneObject : null;
    }

    /// <summary>How far the content has to move, and can, until all of the thing is in view.</summary>
    Vector2 WayTo(SceneObject thing)
    {
        Rect view = RectTransform!.Rect, place = Place(thing);
        var (start, end) = Soft;
        var way = Vector2.Max(view.Min + new Vector2(start, end) - place.Min, Vector2.Zero)
            + Vector2.Min(view.Max - new Vector2(end, start) - place.Max, Vector2.Zero);
        Vector2 moved = Content!.AnchoredPosition - Start, room = Room, aim = moved + way;
        return Allowed(new Vector2(Math.Clamp(aim.X, -room.X, 0), Math.Clamp(aim.Y, 0, room.Y)) - moved);
    }

    /// <summary>In the list's own space.</summary>
    Rect Place(SceneObject thing)
    {
        var seen = thing.RectTransform!.ScreenRect;
        Vector3 from = Transform.ToLocalPoint(new(seen.Min, 0)), to = Transform.ToLocalPoint(new(seen.Max, 0));
        return new(from.X, from.Y, to.X - from.X, to.Y - from.Y);
    }

    Vector2 Allowed(Vector2 way) => new(Horizontal ? way.X : 0, Vertical ? way.Y : 0);

    /// <summary>How much more content there is than space.</summary>
    Vector2 Room => Content.Exists() ? Vector2.Max(Content.Size - RectTransform!.Size, Vector2.Zero) : Vector2.Zero;

    /// <summary>The anchored position that shows the upper left of the content.</summary>
    Vector2 Start
    {
        get
        {
            if (!Content.Exists()) return Vector2.Zero;
            Vector2 own = RectTransform!.Size, size = Content.Size, anchor = Content.AnchorMin + (Content.AnchorMax - Content.AnchorMin) * Content.Pivot;
            return new Vector2(size.X * Content.Pivot.X, own.Y - size.Y * (1 - Content.Pivot.Y)) - own * anchor;
        }
    }

    /// <summary>How far the content has been pulled past its start or end.</summary>
    Vector2 Beyond()
    {
        var (moved, room) = (Content!.AnchoredPosition - Start, Room);
        return Allowed(new(moved.X - Math.Clamp(moved.X, -room.X, 0), moved.Y - Math.Clamp(moved.Y, 0, room.Y)));
    }
}
