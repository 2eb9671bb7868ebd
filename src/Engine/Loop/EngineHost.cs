namespace Engine;

/// <summary>
/// One running game: its scene, its time, its devices. There is one at a time. Each call of <see cref="Frame"/> runs one frame,
/// in an order on which the game relies.
/// </summary>
public sealed class EngineHost : IDisposable
{
    /// <summary>After such a gap (a laptop that slept) the game is told that it lost and regained the focus, so that it catches up.</summary>
    static readonly TimeSpan SleepGap = TimeSpan.FromSeconds(5);

    /// <summary>Frames a second while nobody looks closely: without the focus, when the game is left alone, or minimised.</summary>
    const int UnfocusedRate = 30, LeftAloneRate = 10, MinimisedRate = 10;

    static EngineHost? _current;
    readonly Watchfulness _watch;
    DateTime _lastFrameAt;
    bool _focused = true, _paused, _hasSlept;
    int _frameLimit = -1;

    public EngineHost(IPlatform platform, IClock clock)
    {
        if (_current is not null) throw new InvalidOperationException("An engine is running already: dispose of it first.");
        _current = this;
        (Platform, Clock, _lastFrameAt) = (platform, clock, clock.UtcNow);
        Time = new(clock);
        Context = new();
        Waits = new(Time);
        Routines = new(Time);
        Input = new(platform);
        _watch = new(clock);
        SynchronizationContext.SetSynchronizationContext(Context);
    }

    public static EngineHost Current => _current ?? throw new InvalidOperationException("No engine is running.");

    internal static EngineHost? CurrentOrNull => _current;

    public IPlatform Platform { get; }
    public IClock Clock { get; }
    public Scene Scene { get; } = new();
    public WorldView World { get; } = new();
    public Catalogue Catalogue { get; } = new();
    public Sprites Sprites { get; } = new();
    public Routines Routines { get; }
    public PlayerInput Input { get; }
    public bool HasQuit { get; private set; }

    /// <summary>Frames a second at most; 0 is no limit, not even while nobody looks closely.</summary>
    public int TargetFrameRate { get; set; } = 60;

    /// <summary>Scaled seconds by which each frame takes animators, tweens and particles further than its own time.</summary>
    public float MotionLead { get; set; }

    internal FrameClock Time { get; }
    internal MainLoopContext Context { get; }
    internal Waits Waits { get; }
    internal Motions Motions { get; } = new();
    internal UiSystem Ui { get; } = new();

    /// <summary>Runs one frame; false once the game has quit.</summary>
    public bool Frame()
    {
        if (HasQuit) return false;
        Time.Advance();
        Input.Sample();
        _watch.Look(Input, World.Camera);
        Ui.FitScreen();
        Ui.Pointer.FindHovered(Ui, Input);
        TellWindowEvents();
        LimitFrames();
        Waits.Run();
        Context.Run(Clock);

        Ui.Pointer.Send(Input);
        Scene.Update(Time.Delta);

        Routines.Step();
        Context.Run(Clock);

        Motions.Advance(Time.Delta + MotionLead, Time.UnscaledDelta);
        Scene.LateUpdate(Time.Delta);
        Routines.StepEndOfFrame();

        Ui.SettleLayouts();
        Platform.Speakers.Update(isHeard: SoundSource.IsListening && !_paused);
        if (_paused) Platform.Renderer.Skip();
        else Platform.Renderer.Draw(World, Ui.Canvases);
        if (Platform.Window.IsCloseRequested) Quit();
        return !HasQuit;
    }

    /// <summary>Ends the game as the close button does: all components are told, and what they start in response gets one last update.</summary>
    public void Quit()
    {
        if (HasQuit) return;
        HasQuit = true;
        Scene.Tell(static c => c.RunAppPaused(true));
        Scene.Tell(static c => c.RunAppQuit());
        Scene.Update(0);
        Context.Run(Clock);
        Device.Keep();
    }

    void TellWindowEvents()
    {
        bool paused = Platform.Window.IsMinimised, focused = Platform.Window.IsFocused && !paused;
        // Measured by the date: on most systems the frames' clock stops while the machine sleeps.
        var now = Clock.UtcNow;
        bool hasSlept = now - _lastFrameAt > SleepGap;
        // Not twice in a row: on a very slow machine the frame that draws everything anew may itself take as long.
        if (hasSlept && !_hasSlept) DrawAnew();
        if (hasSlept && _focused && focused) TellFocus(false);
        (_lastFrameAt, _hasSlept) = (now, hasSlept);
        if (focused != _focused) TellFocus(focused);
        if (paused != _paused) TellPaused(paused);
    }

    /// <summary>While the machine sleeps, some graphics drivers lose what was drawn and kept.</summary>
    void DrawAnew()
    {
        Sprites.TakeAgain();
        Platform.Renderer.Forget();
    }

    void TellPaused(bool paused)
    {
        _paused = paused;
        Scene.Tell(c => c.RunAppPaused(paused));
    }

    void LimitFrames()
    {
        int most = _paused ? MinimisedRate : _watch.IsLeftAlone ? LeftAloneRate : _focused ? int.MaxValue : UnfocusedRate;
        int limit = Math.Min(TargetFrameRate, most);
        if (limit == _frameLimit) return;
        _frameLimit = limit;
        Platform.Window.FrameLimit = limit;
    }

    void TellFocus(bool focused)
    {
        _focused = focused;
        if (!focused)
        {
            Ui.Pointer.Cancel();
            Input.Cancel();
        }
        Scene.Tell(c => c.RunAppFocusChanged(focused));
    }

    public void Dispose()
    {
        if (_current != this) return;
        foreach (var root in Scene.Objects.ToArray())
            if (root.Transform.Parent is null) root.Destroy();
        Platform.Dispose();
        SynchronizationContext.SetSynchronizationContext(null);
        _current = null;
        TestReset.Run();
    }
}
