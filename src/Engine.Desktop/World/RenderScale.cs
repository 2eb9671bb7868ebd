namespace Engine.Desktop;

/// <summary>
/// Chooses how finely the world is drawn: as finely as this machine can bear, from three quarters of the screen's width on a weak one to twice its
/// width on a strong one. It looks at the slow frames of each second; what was too much is not tried again for a while.
/// </summary>
sealed class RenderScale
{
    const int Window = 60, WindowsUntilNewTry = 30;
    const double TooLong = 0.0155, Comfortable = 0.010;

    static readonly float[] Steps = [0.75f, 1, 1.5f, 2];

    readonly double[] _frames = new double[Window];
    int _count, _windows, _step = 1, _highest = Steps.Length - 1;

    public float Value => Steps[_step];

    /// <summary>Takes the working time of a frame.</summary>
    public void Add(double seconds)
    {
        _frames[_count++] = seconds;
        if (_count < Window) return;
        _count = 0;
        if (++_windows % WindowsUntilNewTry == 0) _highest = Steps.Length - 1;
        Array.Sort(_frames);
        double slow = _frames[Window * 3 / 4];
        if (slow > TooLong && _step > 0) _highest = --_step;
        else if (_step < _highest && slow * Growth < Comfortable) _step++;
    }

    /// <summary>How many more pixels the next step has.</summary>
    double Growth => Steps[_step + 1] * Steps[_step + 1] / (Steps[_step] * Steps[_step]);
}
