using System.Collections;
using System.Globalization;

namespace Tools.CommonTools;

/// <summary>Saves pictures of the screen beside the player's files: at a key press, or every few seconds.</summary>
public sealed class ScreenshotTool : Component
{
    public Key ScreenShotButton { get; init; } = Key.F9;
    public bool IsAutoScreenshotEnabled { get; init; }

    /// <summary>Seconds.</summary>
    public float AutoScreenshotInterval { get; init; } = 3;

    /// <summary>"1080x2400 12-18-26 (09-40-05).png"</summary>
    public static IEnumerator TakeScreenShot()
    {
        yield return Wait.EndOfFrame;
        string time = DeviceClock.LocalNow.ToString("MM-dd-yy (HH-mm-ss)", CultureInfo.InvariantCulture);
        var platform = EngineHost.Current.Platform;
        platform.Renderer.SavePicture(Path.Combine(platform.Data.Folder("screenshots").Path, $"{Screen.Width}x{Screen.Height} {time}.png"));
    }

    public IEnumerator AutoScreenshotEnumerator()
    {
        while (true)
        {
            yield return Wait.Seconds(AutoScreenshotInterval);
            yield return TakeScreenShot();
        }
    }

    protected override void OnStart()
    {
        if (IsAutoScreenshotEnabled) StartRoutine(AutoScreenshotEnumerator());
    }

    protected override void OnUpdate(float delta)
    {
        if (EngineHost.Current.Input.PressedKeys.Contains(ScreenShotButton)) StartRoutine(TakeScreenShot());
    }
}
