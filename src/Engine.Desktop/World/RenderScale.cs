namespace Engine.Desktop;

/// <summary>
/// Chooses how finely the world is drawn while the camera moves: as finely as this machine can bear, from half of the screen's width on a weak one to
/// twice its width on a strong one. It looks at the slow ones among the frames that draw everything.
/// </summary>
sealed class RenderScale
{
    const int Window = 60, WindowsUntilNewTry = 20;
    const double TooLong = 0.025, Comfortable = 0.010;

    static readonly float[] Steps = [0.5f, 0.7f, 1, 1.5f, 2];

    readonly double[] _frames = new double[Window];
    int _count, _sinceTooLong, _step = Array.IndexOf(Steps, 1);

    public float Value => Steps[_step];

    /// <summary>Takes the time that the drawing of a frame took.</summary>
    public void Add(double seconds)
    {
        _frames[_count++] = seconds;
        if (_count < Window) return;
        _count = 0;
        _sinceTooLong++;
        Array.Sort(_frames);
        double slow = _frames[Window * 3 / 4];
        if (slow > TooLong && _step > 0)
        {
            _step--;
            _sinceTooLong = 0;
        }
        else if (_step < Steps.Length - 1 && MayTryMore(slow)) _step++;
    }

    /// <summary>More than the screen's own pixels only where they fit in easily; back to these now and then, for the machine may have been busy.</summary>
    bool MayTryMore(double slow)
    {
        float growth = Steps[_step + 1] / Steps[_step];
        return slow * growth * growth < Comfortable || (Value < 1 && _sinceTooLong >= WindowsUntilNewTry);
    }
}
