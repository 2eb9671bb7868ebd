using System.Diagnostics;
using System.Numerics;
using Content;
using Core.UI.Buttons;
using Engine;
using Engine.Desktop;
using Players;
using Raylib_cs;

namespace Bench;

/// <summary>The real game in its real window.</summary>
sealed class PlayedGame : IDisposable
{
    const double LongestStart = 60;

    readonly EngineHost _engine;
    readonly DesktopPlatform _platform;

    /// <param name="isPaced">True to draw as often and as finely as for a player; false for as many frames as possible.</param>
    public PlayedGame(string folder, bool isPaced = false)
    {
        _platform = new("Quorin", folder);
        _engine = new(_platform, new RealClock());
        QuietStart.Prepare(_platform.Data);
        GameStart.Begin(_engine);
        Frame();
        FirstPicture = SinceProcessStart;
        Until("roll_dice");
        Playable = SinceProcessStart;
        if (isPaced) return;
        _engine.TargetFrameRate = 0;
        // The game would choose the scale by the machine's speed, and figures could not be compared.
        _platform.Renderer.WorldScale = 1;
    }

    /// <summary>Seconds from the start of the process.</summary>
    public double FirstPicture { get; }

    public double Playable { get; }

    public Scene Scene => _engine.Scene;

    double SinceProcessStart => (_engine.Clock.LocalNow - Process.GetCurrentProcess().StartTime).TotalSeconds;

    public void Frame()
    {
        if (!_engine.Frame()) throw new OperationCanceledException("The window was closed.");
    }

    /// <summary>Draws the same triangles again without running the game.</summary>
    public void DrawTriangles() => _platform.Renderer.Repeat(_engine.World);

    public void Run(double seconds)
    {
        for (double end = _engine.Clock.Seconds + seconds; _engine.Clock.Seconds < end;) Frame();
    }

    /// <summary>Plays until the button can be pressed.</summary>
    public void Until(string button)
    {
        for (double end = _engine.Clock.Seconds + LongestStart; !IsReachable(button); Frame())
            if (_engine.Clock.Seconds > end) throw new TimeoutException($"\"{button}\" can't be pressed after {LongestStart} seconds.");
    }

    public void Press(string button) => Find(button)!.Get<ButtonEx>()!.ExternalClick();

    public void Resize(int width, int height)
    {
        Raylib.SetWindowSize(width, height);
        while (Raylib.GetScreenWidth() != width || Raylib.GetScreenHeight() != height) Frame();
    }

    /// <summary>Moves the camera so little that nobody sees it; still the whole world has to be drawn anew.</summary>
    public void NudgeCamera(int frame) => Camera.Active!.Transform.LocalPosition = new Vector3(0.001f * (frame % 2), 0, 0);

    public void Dispose()
    {
        _engine.Quit();
        _engine.Dispose();
    }

    bool IsReachable(string button) => Find(button) is { } element && UiPointer.Reaches(element);

    SceneObject? Find(string name) => _engine.Scene.Objects.FirstOrDefault(thing => !thing.IsDestroyed && thing.ActiveInTree && thing.Name == name);
}
