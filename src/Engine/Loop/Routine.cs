using System.Collections;

namespace Engine;

/// <summary>
/// Steps spread over frames. A step may yield null to wait for the next frame, a <see cref="Wait"/> for a time or the end of the frame,
/// or another routine, enumerator or task to wait until that has ended.
/// </summary>
public sealed class Routine
{
    readonly Stack<IEnumerator> _steps = new();
    readonly FrameClock _time;
    object? _waitsFor;
    double _until;

    internal Routine(IEnumerator steps, Component? owner, FrameClock time)
    {
        _steps.Push(steps);
        (Owner, _time) = (owner, time);
    }

    internal Component? Owner { get; }
    internal int LastFrame { get; private set; }
    internal bool WaitsForEndOfFrame => _waitsFor is Wait { IsEndOfFrame: true };

    public bool IsRunning { get; private set; } = true;

    /// <summary>Ends it where it is. Stopping one that has ended changes nothing.</summary>
    public void Stop()
    {
        if (!IsRunning) return;
        IsRunning = false;
        // A routine that stops itself is still inside its own step, which disposes of it afterwards.
        if (!_stepping) Dispose();
    }

    bool _stepping;

    internal void Step()
    {
        LastFrame = _time.Frame;
        if (_waitsFor is Routine { IsRunning: true } or Task { IsCompleted: false }) return;
        if (_waitsFor is Wait && _time.Now < _until) return;
        _waitsFor = null;
        _stepping = true;
        try { Advance(); }
        catch (Exception error)
        {
            IsRunning = false;
            EngineConsole.Error($"A routine of {Owner?.GetType().Name ?? "the game"} failed.", error);
        }
        _stepping = false;
        if (!IsRunning) Dispose();
    }

    void Advance()
    {
        while (IsRunning)
        {
            var steps = _steps.Peek();
            if (!steps.MoveNext())
            {
                (steps as IDisposable)?.Dispose();
                _steps.Pop();
                if (_steps.Count == 0) IsRunning = false;
                continue;
            }
            switch (steps.Current)
            {
                case null: return;
                case IEnumerator inner: _steps.Push(inner); continue;
                case Routine { IsRunning: false }: continue;
                case Routine other: _waitsFor = other; return;
                case Task task:
                    // Its error reaches the log; the steps go on and may ask the task how it went.
                    task.Forget();
                    if (task.IsCompleted) continue;
                    _waitsFor = task;
                    return;
                case Wait wait:
                    _waitsFor = wait;
                    _until = _time.Now + wait.Length;
                    return;
                default: throw new InvalidOperationException($"A routine can't wait for a {steps.Current.GetType().Name}.");
            }
        }
    }

    void Dispose()
    {
        while (_steps.TryPop(out var steps)) (steps as IDisposable)?.Dispose();
    }
}
