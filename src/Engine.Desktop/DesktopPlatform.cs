namespace Engine.Desktop;

/// <summary>A real window with its devices. All of it dies with the window, so nothing here is static.</summary>
public sealed class DesktopPlatform : IPlatform
{
    readonly DesktopSpeakers _speakers;
    readonly DesktopNetwork _network = new();
    readonly DesktopMessages _messages;

    /// <param name="icon">Of the window: an .ico file.</param>
    public DesktopPlatform(string title, string dataFolder, Stream? icon = null)
    {
        Window = new(title, icon);
        // Made after the window: the search for a sound device takes over the library's log, which tells why a window can't be opened.
        _speakers = new();
        Devices = new(Window);
        Renderer = new(Window);
        _messages = new(title, Window);
        Window.Pace.Waiting += () =>
        {
            Window.Remember();
            Devices.Listen();
            if (Devices.HasNews) Window.Pace.Wake();
        };
        Data = new DiskFolder(dataFolder);
    }

    public DesktopWindow Window { get; }
    public DesktopDevices Devices { get; }
    public DesktopRenderer Renderer { get; }
    public ISpeakers Speakers => _speakers;
    public IDataFolder Data { get; }
    public IClipboard Clipboard { get; } = new DesktopClipboard();
    public ILinks Links { get; } = new BrowserLinks();
    public INetwork Network => _network;
    public IMessages Messages => _messages;

    IWindow IPlatform.Window => Window;
    IDevices IPlatform.Devices => Devices;
    IRenderer IPlatform.Renderer => Renderer;

    public void Dispose()
    {
        _network.Dispose();
        _messages.Dispose();
        Renderer.Dispose();
        Devices.Dispose();
        Window.Close();
        // Last, as it may take a second.
        _speakers.Dispose();
    }
}
