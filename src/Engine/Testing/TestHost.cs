using System.Numerics;

namespace Engine;

/// <summary>
/// Runs the engine without a window: the test owns the clock and the pointer. <c>host.Run(2)</c> plays two seconds as fast as the machine can.
/// </summary>
public sealed class TestHost : IDisposable
{
    public const float FrameTime = 1 / 60f;

    const float LongestHitch = 2;

    /// <param name="folder">What the disk holds; it may come from an earlier run.</param>
    public TestHost(int seed = 1, IDataFolder? folder = null)
    {
        TestReset.Run();
        RandomSource.Seed(seed);
        Platform = new() { Data = folder ?? new MemoryFolder() };
        Engine = new(Platform, Clock);
    }

    public ManualClock Clock { get; } = new();
    public SilentPlatform Platform { get; }
    public EngineHost Engine { get; }
    public Scene Scene => Engine.Scene;

    /// <summary>Seconds from one frame to the next. Set it higher to play on a slow machine.</summary>
    public float Pace { get; set; } = FrameTime;

    /// <summary>The share of frames that take up to two seconds instead, as when another program keeps the machine busy.</summary>
    public float Hitches { get; set; }

    public void Frame() => Frame(Hitches > 0 && RandomSource.Float() < Hitches ? RandomSource.Float(Pace, LongestHitch) : Pace);

    public void Frame(float seconds)
    {
        Clock.Advance(seconds);
        Engine.Frame();
    }

    public void Frames(int count)
    {
        for (int i = 0; i < count; i++) Frame();
    }

    /// <summary>Plays so many seconds, frame by frame.</summary>
    public void Run(float seconds)
    {
        for (double end = Clock.Seconds + seconds; Clock.Seconds < end - 1e-6;) Frame();
    }

    /// <summary>Plays until something is true; fails, naming it, when that takes too long.</summary>
    public void Until(Func<bool> condition, string what, float atMost = 30)
    {
        for (double end = Clock.Seconds + atMost; !condition(); Frame())
            if (Clock.Seconds > end) throw new TimeoutException($"After {atMost} seconds: {what}");
    }

    /// <summary>Between <see cref="Press"/> and <see cref="Release"/> this drags.</summary>
    public void MovePointer(Vector2 pixel)
    {
        Platform.Devices.Next.Pointer = pixel + Screen.InWindow.Min;
        Frame();
    }

    public void Press(Vector2 pixel)
    {
        MovePointer(pixel);
        Platform.Devices.Press();
        Frame();
    }

    public void Release()
    {
        Platform.Devices.Release();
        Frame();
    }

    /// <summary>
    /// Presses the element of this name as a player would: in its middle, by the pointer. Fails when it is not there or something lies over it.
    /// If several elements have this name, it takes the first one that can be touched.
    /// </summary>
    public void Tap(string name)
    {
        var element = Elements(name).FirstOrDefault(UiPointer.Reaches) ?? Element(name)
            ?? throw new InvalidOperationException($"\"{name}\" is not on the screen.");
        var middle = element.RectTransform!.ScreenRect.Center;
        if (!Screen.SafeArea.Contains(middle)) throw new InvalidOperationException($"\"{name}\" lies off the screen.");
        var hit = Engine.Ui.Hit(middle);
        if (hit is null || !hit.Transform.IsWithin(element.Transform) && !element.Transform.IsWithin(hit.Transform))
            throw new InvalidOperationException(hit is null ? $"\"{name}\" can't be touched." : $"\"{name}\" is covered by \"{hit.Name}\".");
        TapAt(middle);
    }

    /// <summary>Taps a pixel of the screen, whatever lies there.</summary>
    public void TapAt(Vector2 pixel)
    {
        Press(pixel);
        Release();
    }

    /// <summary>Taps the pixel where this point of the world is seen, even if something lies in front of it.</summary>
    public void TapWorld(Vector3 point)
    {
        var camera = Camera.Active ?? throw new InvalidOperationException("No camera looks at the world.");
        var pixel = camera.WorldToScreen(point);
        TapAt(new(pixel.X, pixel.Y));
    }

    /// <summary>An element that is shown on a canvas now, or null.</summary>
    public SceneObject? Element(string name) => Elements(name).FirstOrDefault();

    public void Dispose() => Engine.Dispose();

    IEnumerable<SceneObject> Elements(string name) => Scene.Objects.Where(
        thing => !thing.IsDestroyed && thing.ActiveInTree && thing.RectTransform is not null && thing.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
}
