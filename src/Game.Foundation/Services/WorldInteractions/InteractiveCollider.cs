namespace Services.WorldInteractions;

/// <summary>Makes an object with a collider tappable. Each tap also turns it on or off.</summary>
public sealed class InteractiveCollider : Component, IClickable
{
    bool _isOn;
    bool _isInteractive = true;

    public event Action? ClickedEvent;

    public EngineEvent Clicked { get; } = new();
    public EngineEvent On { get; } = new();
    public EngineEvent Off { get; } = new();

    /// <summary>On or off before the first tap.</summary>
    public bool DefaultState { get; set; }

    public void Click()
    {
        if (!_isInteractive) return;
        Clicked.Invoke();
        _isOn = !_isOn;
        (_isOn ? On : Off).Invoke();
        ClickedEvent?.Invoke();
    }

    /// <summary>Takes the place of what the template connected.</summary>
    public void SetOnClicked(Action action)
    {
        Clicked.RemoveAllListeners();
        Clicked.AddListener(action);
    }

    public void SetInteractive(bool isInteractive) => _isInteractive = isInteractive;

    protected override void OnStart() => _isOn = DefaultState;
}
