using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Tells the player of an error when the game has no window to show it in.</summary>
public static partial class Alert
{
    const uint ErrorPicture = 0x10;

    public static void Show(string text)
    {
        EngineConsole.Error(text);
        // On Windows a program with a window has no console.
        if (OperatingSystem.IsWindows()) _ = MessageBoxW(0, text, AppDomain.CurrentDomain.FriendlyName, ErrorPicture);
    }

    [LibraryImport("user32", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBoxW(nint owner, string text, string title, uint style);
}
