namespace Engine;

/// <summary>Everything the engine needs of the machine it runs on. The silent one serves tests; the desktop's opens a real window.</summary>
public interface IPlatform : IDisposable
{
    IWindow Window { get; }
    IDevices Devices { get; }
    IRenderer Renderer { get; }
    ISpeakers Speakers { get; }
    IDataFolder Data { get; }
    IClipboard Clipboard { get; }
    ILinks Links { get; }
    INetwork Network { get; }
    IMessages Messages { get; }
}
