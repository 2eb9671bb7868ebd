namespace Engine.Desktop;

/// <summary>
/// Chooses the resolution of the world while the camera moves, as high as this machine can bear. Above that of the screen, edges get smooth. Below
/// it time is saved, but only in large windows: in small ones the vertices cost more than the pixels. It judges by the slower ones among the frames
/// that draw everything.
/// </summary>
sealed class RenderScale
{
    const int Window = 30, WindowsUntilNewTry = 10, WindowsUntilBlindTry = 40;
    const double TooLong = 0.025, TooLongForSmoothEdges = 0.015, Comfortable = 0.0135;
    const float LargeWindow = 1_000_000;

    /// <summary>The share of a frame's time that grows with the number of pixels.</summary>
    const float ShareOfPixels = 0.6f;

    static readonly float[] Steps = [0.7f, 1, 1.25f, 1.5f, 2];

    readonly double[] _frames = new double[Window];
    int _count, _sinceTooLong = WindowsUntilNewTry, _step = Array.IndexOf(Steps, 1);

    public float Value => Steps[_step];

    /// <summary>Takes the time that the drawing of a frame took.</summary>
    /// <param name="pixels">Of the whole window.</param>
    public void Add(double seconds, float pixels)
    {
        _frames[_count++] = seconds;
        if (_count < Window) return;
        _count = 0;
        _sinceTooLong++;
        Array.Sort(_frames);
        double slow = _frames[Window * 3 / 4];
        if (Value > 1 ? slow > TooLongForSmoothEdges : Value == 1 && slow > TooLong && pixels > LargeWindow)
        {
            _step--;
            _sinceTooLong = 0;
        }
        else if (_step < Steps.Length - 1 && MayTryMore(slow, pixels)) _step++;
    }

    /// <summary>
    /// A frame's time doesn't tell how much more a graphics card could bear, so what was too much isn't tried again at once. Later the screen's own
    /// resolution is tried in any case, because the machine may only have been busy.
    /// </summary>
    bool MayTryMore(double slow, float pixels)
    {
        if (Value < 1 && (pixels <= LargeWindow || _sinceTooLong >= WindowsUntilBlindTry)) return true;
        float growth = Steps[_step + 1] / Steps[_step];
        return _sinceTooLong >= WindowsUntilNewTry && slow * (1 - ShareOfPixels + ShareOfPixels * growth * growth) < Comfortable;
    }
}
