namespace Core.Utilities;

public static class WaitUtils
{
    /// <summary>Runs the action after so many scaled seconds. It can't be taken back.</summary>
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
