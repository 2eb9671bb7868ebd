namespace Core.UI.Buttons;

/// <summary>A button that is on or off; each click changes it.</summary>
public class ToggleEx : ButtonEx
{
    /// <summary>Tells the new state.</summary>
    public event Action<bool>? StateChanged;

    // Outputs for the template.
    public EngineEvent TurnedOn { get; } = new();
    public EngineEvent TurnedOff { get; } = new();

    /// <summary>The template gives the first state; afterwards clicks and <see cref="SetState"/> change it.</summary>
    public bool IsOn { get => _isOn; init => _isOn = value; }

    bool _isOn;

    public void SetState(bool isOn, bool withEventRise)
    {
        _isOn = isOn;
        Show();
        if (withEventRise) StateChanged?.Invoke(isOn);
    }

    protected override void OnCreated() => Show();
    protected override void AfterClick() => SetState(!_isOn, withEventRise: true);

    void Show() => (_isOn ? TurnedOn : TurnedOff).Invoke();
}
