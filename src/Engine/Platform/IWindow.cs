namespace Engine;

public interface IWindow
{
    /// <summary>Its inner size in pixels.</summary>
    Vector2Int Size { get; }

    bool IsFocused { get; }
    bool IsMinimised { get; }

    /// <summary>Somebody pressed the close button, or the system asks the program to end.</summary>
    bool IsCloseRequested { get; }

    /// <summary>Frames a second at most; 0 is no limit.</summary>
    int FrameLimit { set; }
}
