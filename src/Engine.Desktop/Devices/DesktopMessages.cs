namespace Engine.Desktop;

/// <summary>Only Linux has one place that every desktop shares.</summary>
sealed class DesktopMessages(string program, DesktopWindow window) : IMessages, IDisposable
{
    /// <summary>Who hasn't answered by then never will.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(3);

    MessageBus? _bus;

    public async Task<bool> ShowAsync(string title, string body)
    {
        if (!OperatingSystem.IsLinux()) return false;
        try
        {
            // Not before the first message: most sessions have none to show, and the library takes its time to load.
            var bus = _bus ??= new(program, () => MainLoop.Post(window.ComeToFront));
            await Task.Run(() => bus.ShowAsync(title, body)).WaitAsync(Patience);
            return true;
        }
        catch (Exception e)
        {
            EngineConsole.Info($"The system shows no messages: {e.Message}");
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
