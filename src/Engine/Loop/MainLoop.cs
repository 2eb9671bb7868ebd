namespace Engine;

/// <summary>Waiting without blocking: everything awaited here goes on on the main thread.</summary>
public static class MainLoop
{
    /// <summary>Goes on at the beginning of the next frame.</summary>
    public static Task NextFrame() => Frames(1);

    /// <summary>Goes on after so many frames; 0 or less, at once.</summary>
    public static Task Frames(int count) => count <= 0 ? Task.CompletedTask : EngineHost.Current.Waits.Frames(count);

    /// <summary>Goes on after so many scaled seconds; 0 or less, at once.</summary>
    public static Task Seconds(float seconds) => seconds <= 0 ? Task.CompletedTask : EngineHost.Current.Waits.Seconds(seconds);

    /// <summary>Has the main thread run this in its next turn. The only call that any thread may make, also one that is late and finds the game over.</summary>
    public static void Post(Action action) => EngineHost.CurrentOrNull?.Context.Post(static a => ((Action)a!)(), action);

    /// <summary>For a task that nobody awaits: its error lands in the log instead of nowhere.</summary>
    public static void Forget(this Task task) => _ = WatchAsync(task);

    // No "async void": a test would wait for its end.
    static async Task WatchAsync(Task task)
    {
        try { await task; }
        catch (OperationCanceledException) { }
        catch (Exception e) { EngineConsole.Error("A task that nobody waited for failed.", e); }
    }
}
