using System.ComponentModel;
using System.Diagnostics;

namespace Engine.Desktop;

sealed class BrowserLinks : ILinks
{
    public bool Open(string address)
    {
        if (!WebAddress.IsAllowed(address)) return false;
        try
        {
            Process.Start(new ProcessStartInfo(new Uri(address).AbsoluteUri) { UseShellExecute = true })?.Dispose();
            return true;
        }
        catch (Exception error) when (error is Win32Exception or InvalidOperationException or PlatformNotSupportedException)
        {
            EngineConsole.Warning($"No browser took {address}: {error.Message}");
            return false;
        }
    }
}
