namespace Core.UI.Buttons;

/// <summary>The button of the game. Put it on a pointer target, or above one.</summary>
public class ButtonEx : BaseButtonEx, IPointerDown, IPointerUp, IPointerClick, IPointerExit, IPointerCancel
{
    float _holdDuration;
    bool _isHolding;

    // Outputs for the template: looks and sounds.
    public EngineEvent ClickEvent { get; } = new();
    public EngineEvent PointerDownEvent { get; } = new();

    /// <summary>The seconds held so far.</summary>
    public EngineEventFloat PointerHoldEvent { get; } = new();

    public EngineEvent PointerUpEvent { get; } = new();
    public EngineEvent PointerExitEvent { get; } = new();

    /// <summary>For templates that drag their button by other means; the button itself never raises it.</summary>
    public EngineEvent DragEvent { get; } = new();

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        if (!IsInteractive) return;
        _holdDuration = 0;
        _isHolding = true;
        Press();
        PointerDownEvent.Invoke();
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        _isHolding = false;
        if (IsInteractive) TellRelease();
    }

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (IsInteractive) ExternalClick();
    }

    public virtual void OnPointerExit(PointerEvent pointer)
    {
        _isHolding = false;
        if (!IsInteractive) return;
        Leave();
        PointerExitEvent.Invoke();
    }

    /// <summary>A list took the press over, or the window lost the focus: for the button that is the same as being left.</summary>
    public void OnPointerCancel(PointerEvent pointer) => OnPointerExit(pointer);

    public void ClearAllEvents()
    {
        ClickEvent.RemoveAllListeners();
        PointerDownEvent.RemoveAllListeners();
        PointerHoldEvent.RemoveAllListeners();
        PointerUpEvent.RemoveAllListeners();
        PointerExitEvent.RemoveAllListeners();
        DragEvent.RemoveAllListeners();
    }

    public void SetActive(bool isActive) => SceneObject.SetActive(isActive);

    /// <summary>Clicks the button by code, also when it is not interactive.</summary>
    public void ExternalClick()
    {
        Click();
        ClickEvent.Invoke();
    }

    /// <summary>Despite its name it tells of a release, and begins no hold.</summary>
    public void ExternalPointerDown() => TellRelease();

    protected override void OnUpdate(float delta)
    {
        if (!IsInteractive)
        {
            _holdDuration = 0;
            return;
        }
        if (!_isHolding) return;
        _holdDuration += delta;
        Hold(_holdDuration);
        PointerHoldEvent.Invoke(_holdDuration);
    }

    /// <summary>A press that was under way when the button vanished is over.</summary>
    protected override void OnDisabled() => _isHolding = false;

    void TellRelease()
    {
        Release();
        PointerUpEvent.Invoke();
    }
}
