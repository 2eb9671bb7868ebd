namespace Core.Common;

/// <summary>Calls an action each time the target count is reached. A step that comes too long after the one before resets the count.</summary>
public sealed class Counter(int targetCount, int currentCount, int step, float minInterval, Action? onCountReached)
{
    int _currentCount = currentCount;
    float? _previousTime;

    public void DoStep(float time)
    {
        float sincePrevious = time - (_previousTime ?? time);
        _previousTime = time;
        if (sincePrevious > minInterval)
        {
            _currentCount = 0;
            return;
        }
        _currentCount += step;
        if (_currentCount < targetCount) return;
        onCountReached?.Invoke();
        if (targetCount != 0) _currentCount %= targetCount;
    }
}

/// <summary>Counts tries down.</summary>
public sealed class CountdownInt(int total)
{
    public int Elapsed { get; private set; } = total;

    /// <summary>False when that was the last one.</summary>
    public bool Step() => --Elapsed > 0;
}
