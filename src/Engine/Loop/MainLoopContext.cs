using System.Collections.Concurrent;

namespace Engine;

/// <summary>Runs the continuations of awaited tasks on the main thread, in order.</summary>
sealed class MainLoopContext : SynchronizationContext
{
    /// <summary>Seconds, after which the rest waits for the next turn: an endless chain of tasks must not freeze the picture.</summary>
    const double LongestTurn = 0.008;

    readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> _waiting = new();
    readonly Thread _mainThread = Thread.CurrentThread;

    /// <inheritdoc cref="MainLoop.IsBehind"/>
    public bool IsBehind { get; private set; }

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
            catch (Exception error) { EngineConsole.Error("A task on the main loop failed.", error); }
            if (clock.Seconds > end) break;
        }
        IsBehind = !_waiting.IsEmpty;
    }
}
