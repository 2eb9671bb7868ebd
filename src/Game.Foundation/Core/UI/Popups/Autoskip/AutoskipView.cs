namespace Core.UI.Popups.Autoskip;

/// <summary>Stays on when the countdown has ended; only stopping it or <see cref="SetEnabled"/> switches it off.</summary>
public sealed class AutoskipView : Component, IAutoSkipView
{
    bool _isEnabled;
    AutoskipModel? _model;

    // Outputs for the template.

    /// <summary>From 1 to 0.</summary>
    public EngineEventFloat TickNormalized { get; } = new();

    public EngineEvent SwitchedOn { get; } = new();
    public EngineEvent SwitchedOff { get; } = new();

    public void Run(AutoskipModel model)
    {
        Follow(model);
        SetEnabled(true);
    }

    public void SetEnabled(bool isEnabled)
    {
        if (_isEnabled == isEnabled) return;
        _isEnabled = isEnabled;
        (isEnabled ? SwitchedOn : SwitchedOff).Invoke();
    }

    protected override void OnDestroyed() => Follow(null);

    void Follow(AutoskipModel? model)
    {
        if (_model != null)
        {
            _model.ElapsedChanged -= TickNormalized.Invoke;
            _model.Stopped -= OnStopped;
        }
        _model = model;
        if (_model == null) return;
        _model.ElapsedChanged += TickNormalized.Invoke;
        _model.Stopped += OnStopped;
    }

    void OnStopped() => SetEnabled(false);
}
