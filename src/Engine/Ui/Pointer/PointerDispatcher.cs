using System.Numerics;

namespace Engine;

/// <summary>Follows the pointer over the canvases and tells elements what it does to them.</summary>
sealed class PointerDispatcher
{
    /// <summary>Seconds that a player needs at least to see something new and press it.</summary>
    const float Reaction = 0.5f;

    readonly PointerEvent _event = new();
    SceneObject? _hoverHandler, _lastPressed, _clickHandler, _dragHandler;
    ScrollArea? _lastList;
    Vector2 _last, _pressedAt;
    bool _isDown;

    /// <summary>Seconds since something new came up under the resting pointer. A stall adds a quarter at most: the player sees no more of it.</summary>
    float _seenFor = float.PositiveInfinity;

    /// <summary>Found once a frame, so that everything in this frame works with the same element.</summary>
    public SceneObject? Hovered { get; private set; }

    /// <inheritdoc cref="UiPointer.IsTooSoon"/>
    public bool IsTooSoon { get; private set; }

    public void FindHovered(UiSystem ui, PlayerInput input)
    {
        Hovered = ui.Hit(input.Pointer);
        _event.Position = input.Pointer;
        _event.Delta = input.Pointer - _last;
        _event.Hovered = Hovered;
        _last = input.Pointer;
    }

    public void Send(PlayerInput input)
    {
        UpdateHover();
        if (input.Wheel != 0) Scroll(input.Wheel);
        if (input.WasPressed()) Press(isRepeated: input.IsBlind && Hovered is not null);
        else if (_isDown && !IsAlive(_event.Pressed) && !IsAlive(_dragHandler)) Forget();
        if (!_isDown) return;
        // When the machine stalls, a drag or most of its way may be seen only at its release. A tap may slip a little there.
        bool isWayNew = _event.Dragged is null
            ? Vector2.Distance(_event.Position, _event.PressPosition) > 2 * UiPointer.DragThreshold
            : input.IsLate;
        if (input.IsDown() || isWayNew) Drag();
        if (!input.IsDown()) Release();
    }

    /// <summary>Takes the press away: nobody gets a release or a click for it.</summary>
    public void Cancel()
    {
        if (!_isDown) return;
        if (_event.Dragged is { } dragged && IsAlive(dragged)) Tell<IEndDrag>(dragged, h => h.OnEndDrag(_event));
        if (IsAlive(_event.Pressed)) Tell<IPointerCancel>(_event.Pressed!, h => h.OnPointerCancel(_event));
        Forget();
    }

    void UpdateHover()
    {
        _seenFor += EngineTime.UnscaledDelta;
        var handler = HandlerOf<IPointerHover>(Hovered);
        if (handler == _hoverHandler) return;
        _seenFor = _event.Delta == Vector2.Zero ? 0 : float.PositiveInfinity;
        var left = _hoverHandler;
        _hoverHandler = handler;
        if (IsAlive(left)) Tell<IPointerExit>(left!, h => h.OnPointerExit(_event));
        if (IsAlive(handler)) Tell<IPointerEnter>(handler!, h => h.OnPointerEnter(_event));
    }

    void Scroll(float notches)
    {
        if (UsableHandlerOf<IPointerScroll>() is { } handler) Tell<IPointerScroll>(handler, h => h.OnPointerScroll(_event, notches));
    }

    void Press(bool isRepeated)
    {
        Forget();
        // A finger that has moved since its last press means what it presses now. In a list it also means the row that has moved up under it.
        bool isSamePlace = Vector2.Distance(_event.Position, _pressedAt) < UiPointer.DragThreshold;
        var list = _hoverHandler?.GetInParents<ScrollArea>();
        bool isKnown = _hoverHandler == _lastPressed || (list is not null && list == _lastList);
        IsTooSoon = isSamePlace && (isRepeated || (!isKnown && _seenFor < Reaction));
        if (!IsTooSoon) (_lastPressed, _lastList) = (_hoverHandler, list);
        _pressedAt = _event.Position;
        if (Hovered is null) return;
        _isDown = true;
        _event.PressPosition = _event.Position;
        _clickHandler = UsableHandlerOf<IPointerClick>();
        _dragHandler = UsableHandlerOf<IDrag>();
        _event.Pressed = UsableHandlerOf<IPointerDown>() ?? _clickHandler;
        if (_event.Pressed is not null) Tell<IPointerDown>(_event.Pressed, h => h.OnPointerDown(_event));
    }

    void Drag()
    {
        if (_event.Dragged is null)
        {
            if (!IsAlive(_dragHandler) || Vector2.Distance(_event.Position, _event.PressPosition) < UiPointer.DragThreshold) return;
            // A list that starts to scroll takes the press from the button under the finger.
            if (_event.Pressed != _dragHandler && IsAlive(_event.Pressed))
            {
                Tell<IPointerCancel>(_event.Pressed!, h => h.OnPointerCancel(_event));
                _event.Pressed = _clickHandler = null;
            }
            _event.Dragged = _dragHandler;
            Tell<IBeginDrag>(_dragHandler!, h => h.OnBeginDrag(_event));
        }
        if (_event.Delta != Vector2.Zero && IsAlive(_event.Dragged)) Tell<IDrag>(_event.Dragged!, h => h.OnDrag(_event));
    }

    void Release()
    {
        var (pressed, clicked, dragged) = (_event.Pressed, _clickHandler, _event.Dragged);
        _isDown = false;
        if (IsAlive(pressed)) Tell<IPointerUp>(pressed!, h => h.OnPointerUp(_event));
        if (dragged is null && IsAlive(clicked) && UsableHandlerOf<IPointerClick>() == clicked) Tell<IPointerClick>(clicked!, h => h.OnPointerClick(_event));
        if (dragged is not null)
        {
            if (UsableHandlerOf<IDrop>() is { } under && under != dragged) Tell<IDrop>(under, h => h.OnDrop(_event));
            if (IsAlive(dragged)) Tell<IEndDrag>(dragged, h => h.OnEndDrag(_event));
        }
        Forget();
    }

    void Forget()
    {
        _isDown = false;
        _event.Pressed = _event.Dragged = _clickHandler = _dragHandler = null;
    }

    static bool IsAlive(SceneObject? thing) => thing.Exists() && thing.ActiveInTree;

    /// <summary>The nearest object from here upwards that wants such events.</summary>
    static SceneObject? HandlerOf<T>(SceneObject? from) where T : class
    {
        for (var place = from.Exists() ? from.Transform : null; place is not null; place = place.Parent)
            if (place.SceneObject.Get<T>() is not null) return place.SceneObject;
        return null;
    }

    /// <summary>The handler under the pointer, or null where a group forbids using it. A row that is switched off can still drag its list.</summary>
    SceneObject? UsableHandlerOf<T>() where T : class => HandlerOf<T>(Hovered) is { } handler && CanvasGroup.Allows(handler) ? handler : null;

    void Tell<T>(SceneObject handler, Action<T> message) where T : class
    {
        var handlers = new List<T>();
        handler.GetAll(handlers);
        foreach (var one in handlers)
        {
            if (one is Component { IsActiveAndEnabled: false }) continue;
            try { message(one); }
            catch (Exception error) { EngineConsole.Error($"\"{handler.Name}\" failed to answer the pointer.", error); }
        }
    }
}
