namespace Engine;

/// <summary>Waits without blocking. Code that awaits these tasks continues on the main thread.</summary>
public static class MainLoop
{
    /// <summary>Tasks could go on, but there was no time left for them in the last turn.</summary>
    public static bool IsBehind => EngineHost.Current.Context.IsBehind;

    /// <summary>Goes on at the beginning of the next frame.</summary>
    public static Task NextFrame() => Frames(1);

    /// <summary>Goes on after so many frames; 0 or less, at once.</summary>
    public static Task Frames(int count) => count <= 0 ? Task.CompletedTask : EngineHost.Current.Waits.Frames(count);

    /// <summary>Goes on after so many scaled seconds; 0 or less, at once.</summary>
    public static Task Seconds(float seconds) => seconds <= 0 ? Task.CompletedTask : EngineHost.Current.Waits.Seconds(seconds);

    /// <summary>Runs the action on the main thread, in its next turn. Any thread may call this. After the game's end nothing happens.</summary>
    public static void Post(Action action) => EngineHost.CurrentOrNull?.Context.Post(static a => ((Action)a!)(), action);

    /// <summary>For a task that nobody awaits: its error lands in the log instead of nowhere.</summary>
    public static void Forget(this Task task) => _ = WatchAsync(task);

    // Not "async void": a test framework would wait for it to end.
    static async Task WatchAsync(Task task)
    {
        try { await task; }
        catch (OperationCanceledException) { }
        catch (Exception error) { EngineConsole.Error("A task that nobody waited for failed.", error); }
    }
}
