using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Has the driver begin with what it was given so far. Without a graphics card all other cores paint then, while this one still works on the next
/// vertices; else they would wait for the end of the frame.
/// </summary>
sealed unsafe class GpuQueue
{
    readonly delegate* unmanaged<void> _flush;

    public GpuQueue()
    {
        // The library knows the function but hands on no call of it. Where it hides it too, frames only take longer.
        if (NativeLibrary.TryLoad("raylib", typeof(Rlgl).Assembly, null, out nint library)
            && NativeLibrary.TryGetExport(library, "glad_glFlush", out nint place))
            _flush = *(delegate* unmanaged<void>*)place;
    }

    public void Begin()
    {
        if (_flush != null) _flush();
    }
}
