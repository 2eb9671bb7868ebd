using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Tells the driver to begin with what it has been given so far. Without a graphics card the other cores then paint while this one still prepares the
/// next vertices. Otherwise they would wait for the end of the frame.
/// </summary>
sealed unsafe class GpuQueue
{
    readonly delegate* unmanaged<void> _flush;

    public GpuQueue()
    {
        // The library contains the function but offers no method for it. If it can't be found, frames only take longer.
        if (NativeLibrary.TryLoad("raylib", typeof(Rlgl).Assembly, null, out nint library)
            && NativeLibrary.TryGetExport(library, "glad_glFlush", out nint place))
            _flush = *(delegate* unmanaged<void>*)place;
    }

    public void Begin()
    {
        if (_flush is not null) _flush();
    }
}
