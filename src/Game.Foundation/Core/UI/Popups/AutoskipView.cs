namespace Core.UI.Popups;

/// <summary>Counts down to the moment in which a screen goes on by itself.</summary>
public sealed class AutoskipModel(IGameTimeService timeService)
{
    CountdownFloat? _countdown;

    /// <summary>With the share of the time that is left: from 1 to 0, and once more 1 at the end.</summary>
    public event Action<float>? ElapsedChanged;

    public event Action? Stopped;

    /// <summary>Without a duration nothing starts, and the screen waits for the player.</summary>
    /// <param name="waitsWhile">Pauses the countdown while it returns true, so that the player can't lose while something covers the screen.</param>
    public void StartIfNotNull(float duration, Action? ended, Func<bool>? waitsWhile = null)
    {
        if (duration <= 0) return;
        End();
        _countdown = new(timeService) { WaitsWhile = waitsWhile };
        _countdown.ElapsedChangedNormalized += left => ElapsedChanged?.Invoke(left);
        _countdown.TimeReached += () =>
        {
            End();
            ended?.Invoke();
        };
        _countdown.Start(duration);
    }

    /// <summary>The end action will not run.</summary>
    public void Stop()
    {
        End();
        Stopped?.Invoke();
    }

    // Without this, the clock would keep a reference to the countdown of every screen that was ever shown.
    void End()
    {
        _countdown?.Stop();
        _countdown?.Dispose();
        _countdown = null;
    }
}

public interface IAutoSkipView
{
    /// <summary>Shows a countdown, in place of the one before.</summary>
    void Run(AutoskipModel model);

    void SetEnabled(bool isEnabled);
}

/// <summary>A popup that can go on by itself.</summary>
public interface IAutoSkipPopup
{
    IAutoSkipView AutoskipView { get; }
}

/// <summary>Stays on when the countdown has ended: only <see cref="AutoskipModel.Stop"/> and <see cref="SetEnabled"/> switch the view off.</summary>
public sealed class AutoskipView : Component, IAutoSkipView
{
    bool _isEnabled;
    AutoskipModel? _model;

    // Outputs for the template.

    /// <inheritdoc cref="AutoskipModel.ElapsedChanged"/>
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
        if (_model is not null)
        {
            _model.ElapsedChanged -= TickNormalized.Invoke;
            _model.Stopped -= OnStopped;
        }
        _model = model;
        if (_model is null) return;
        _model.ElapsedChanged += TickNormalized.Invoke;
        _model.Stopped += OnStopped;
    }

    void OnStopped() => SetEnabled(false);
}

public interface IAutoskipFactory
{
    /// <summary>A new one for each use.</summary>
    AutoskipModel Create();
}

public sealed class AutoskipFactory(IGameTimeService timeService) : IAutoskipFactory
{
    public AutoskipModel Create() => new(timeService);
}
