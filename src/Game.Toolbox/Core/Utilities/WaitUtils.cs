using System.Numerics;

namespace Core.Utilities;

public static class WaitUtils
{
    /// <summary>Runs the action after this many scaled seconds. It can't be cancelled.</summary>
    public static void DelayAction(float delayInSec, Action? action)
    {
        RunAsync().Forget();

        async Task RunAsync()
        {
            await MainLoop.Seconds(delayInSec);
            action?.Invoke();
        }
    }
}

public static class ExceptionUtils
{
    /// <summary>Logs why a task has failed.</summary>
    public static void TaskExceptionHandler(Task task) =>
        EngineConsole.Error($"[ExceptionUtils][TaskExceptionHandler] {task.Exception?.Message} \n {task.Exception?.StackTrace}");
}

/// <summary>Handlers that do nothing.</summary>
public static class Delegates
{
    public static void EmptyEventHandler(object? sender, EventArgs args) { }
    public static void EmptyEventHandlerBool(object? sender, bool value) { }
    public static void Empty() { }
    public static void EmptyFloat(float value) { }
    public static void EmptyInt(int value) { }
    public static void EmptyIntInt(int first, int second) { }
    public static void EmptyString(string? value) { }
    public static Vector3? EmptyVector3() => Vector3.Zero;
}
