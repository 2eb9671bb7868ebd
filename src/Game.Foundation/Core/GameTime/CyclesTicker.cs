namespace Core.GameTime;

/// <summary>Counts the whole cycles that have passed, for what recharges.</summary>
public sealed class CyclesTicker(float interval, int elapsedSeconds)
{
    double _passed = elapsedSeconds;

    /// <summary>Seconds until the next whole cycle.</summary>
    public float ElapsedInSec => (float)(interval - _passed % interval);

    public void Tick(float seconds) => _passed += seconds;

    public int CyclesCount() => (int)Math.Floor(_passed / interval);

    /// <summary>Drops the counted cycles and keeps the rest.</summary>
    public void Actualize() => _passed = Math.Max(0, _passed - (double)interval * CyclesCount());

    public void Reset(int elapsedSeconds) => _passed = elapsedSeconds;
}
