namespace Core.UI.Buttons;

/// <summary>
/// Base of everything that can be pressed: offers plain events, and a switch that makes the button ignore the pointer. Subclasses receive the pointer
/// and have to check <see cref="IsInteractive"/> themselves; the methods below don't.
/// </summary>
public abstract class BaseButtonEx : SceneBehaviourEx
{
    public event Action? Clicked;
    public event Action? PointerDown;
    public event Action? PointerUp;
    public event Action? PointerExit;
    public event Action? Drag;

    /// <summary>Each frame while the button is held, with the seconds held so far.</summary>
    public event Action<float>? PointerHold;

    public EngineEvent BecameInteractive { get; } = new();
    public EngineEvent BecameNonInteractive { get; } = new();

    /// <summary>If set, it is switched on and off with the button, so that the pointer goes through a button that is off.</summary>
    public CanvasGroup? CanvasGroup { get; set; }

    /// <summary>Setting it always raises an event, even if the value stays the same.</summary>
    public bool IsInteractive
    {
        get;
        set
        {
            field = value;
            (value ? BecameInteractive : BecameNonInteractive).Invoke();
            if (!CanvasGroup.Exists()) return;
            CanvasGroup.IsInteractable = value;
            CanvasGroup.BlocksPointer = value;
        }
    } = true;

    public void SetInteractive(bool isInteractive) => IsInteractive = isInteractive;

    protected void Click()
    {
        Clicked?.Invoke();
        AfterClick();
    }

    protected void Press() => PointerDown?.Invoke();
    protected void Release() => PointerUp?.Invoke();
    protected void Leave() => PointerExit?.Invoke();
    protected void Hold(float seconds) => PointerHold?.Invoke(seconds);
    protected void DragStep() => Drag?.Invoke();

    protected virtual void AfterClick() { }
}

/// <summary>
/// The game's standard button. Put it on a pointer target, or on a parent of one. It ignores a press that came
/// <see cref="UiPointer.IsTooSoon">too soon</see> to be meant for it.
/// </summary>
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

    bool IsMeant => IsInteractive && !UiPointer.IsTooSoon;

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        if (!IsMeant) return;
        _holdDuration = 0;
        _isHolding = true;
        Press();
        PointerDownEvent.Invoke();
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        _isHolding = false;
        if (IsMeant) TellRelease();
    }

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (IsMeant) ExternalClick();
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

    /// <summary>Despite its name it reports a release, and doesn't begin a hold.</summary>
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
