using System.Runtime.InteropServices;

namespace Playthrough;

/// <summary>Runs one chapter after the other and counts those that end well.</summary>
sealed class Story : IDisposable
{
    readonly PosixSignalRegistration[] _stops;
    int _passed, _failed;
    volatile bool _isStopped;

    /// <summary>A signal ends the game that is running. After that the next chapter must not start another one.</summary>
    public Story() => _stops = [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }.Select(
        stop => PosixSignalRegistration.Create(stop, signal => signal.Cancel = _isStopped = true))];

    public void Tell(string chapter, Action play)
    {
        if (_isStopped) return;
        try
        {
            play();
            _passed++;
            Console.WriteLine($"  passed: {chapter}");
        }
        catch (Exception error)
        {
            _failed++;
            Console.WriteLine($"  FAILED: {chapter}\n{error}");
        }
    }

    public int End()
    {
        Console.WriteLine($"{_passed} passed, {_failed} failed");
        return _failed;
    }

    public void Dispose()
    {
        foreach (var stop in _stops) stop.Dispose();
    }
}
