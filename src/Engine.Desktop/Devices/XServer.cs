using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>The drawing library's connection to the X server, for what the library doesn't do.</summary>
static unsafe partial class XServer
{
    /// <summary>0 where the window isn't on an X server.</summary>
    public static nint Connection
    {
        get
        {
            try { return OperatingSystem.IsLinux() ? glXGetCurrentDisplay() : 0; }
            catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException) { return 0; }
        }
    }

    /// <summary>The number by which the X server knows a name.</summary>
    public static nint NumberOf(string name) => XInternAtom(Connection, name, 0);

    /// <summary>Xlib has a function for each kind of event, which unpacks what the server has sent. This puts another one in its place.</summary>
    /// <returns>The function so far.</returns>
    [LibraryImport("libX11.so.6", EntryPoint = "XESetWireToEvent")]
    public static partial delegate* unmanaged<nint, nint, byte*, int> ReplaceUnpacking(
        nint display, int kind, delegate* unmanaged<nint, nint, byte*, int> function);

    [LibraryImport("libGL.so.1")]
    private static partial nint glXGetCurrentDisplay();

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyIfExists);
}
