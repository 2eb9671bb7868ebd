using System.Collections.Concurrent;

namespace Engine;

/// <summary>Brings what tasks have to go on with back to the main thread, in order.</summary>
sealed class MainLoopContext : SynchronizationContext
{
    /// <summary>A chain of tasks that never ends must not stop the picture.</summary>
    const double LongestTurn = 0.008;

    readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> _waiting = new();
    readonly Thread _mainThread = Thread.CurrentThread;

    public override void Post(SendOrPostCallback call, object? state) => _waiting.Enqueue((call, state));

    public override void Send(SendOrPostCallback call, object? state)
    {
        if (Thread.CurrentThread != _mainThread) throw new InvalidOperationException("Waiting for the main thread can lock both: use MainLoop.Post.");
        call(state);
    }

    public override SynchronizationContext CreateCopy() => this;

    public void Run(IClock clock)
    {
        double end = clock.Seconds + LongestTurn;
        while (_waiting.TryDequeue(out var next))
        {
            try { next.Call(next.State); }
            catch (Exception e) { EngineConsole.Error("A task on the main loop failed.", e); }
            if (clock.Seconds > end) break;
        }
    }
}
