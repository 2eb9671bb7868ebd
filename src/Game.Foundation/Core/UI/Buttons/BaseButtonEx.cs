namespace Core.UI.Buttons;

/// <summary>
/// Everything that can be pressed: pointer events as plain events, and a switch that makes the button deaf.
/// Subclasses receive the pointer and decide what counts; the steps below do not look at <see cref="IsInteractive"/>.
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

    /// <summary>When set, it follows the switch, so that a button that is off lets the pointer through.</summary>
    public CanvasGroup? CanvasGroup { get; set; }

    /// <summary>Setting it tells the template every time, also when nothing changes.</summary>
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
