namespace Engine.Desktop;

/// <summary>Notifications work on Linux only, where all desktops share one service for them.</summary>
sealed class DesktopMessages(string program, DesktopWindow window) : IMessages, IDisposable
{
    /// <summary>A service that hasn't answered after this time never will.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(3);

    MessageBus? _bus;

    public async Task<bool> ShowAsync(string title, string body)
    {
        if (!OperatingSystem.IsLinux()) return false;
        try
        {
            // Made with the first message, not before: most sessions have none to show, and the library takes its time to load.
            var bus = _bus ??= new(program, () => MainLoop.Post(window.ComeToFront));
            await Task.Run(() => bus.ShowAsync(title, body)).WaitAsync(Patience);
            return true;
        }
        catch (Exception error)
        {
            EngineConsole.Info($"The system shows no messages: {error.Message}");
            Dispose();
            return false;
        }
    }

    public void Dispose()
    {
        _bus?.Dispose();
        _bus = null;
    }
}
