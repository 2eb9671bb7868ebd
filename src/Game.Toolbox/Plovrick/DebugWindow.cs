using System.Numerics;

namespace Plovrick.DebugSystem;

/// <summary>A debug window for code that draws one itself, without the menu.</summary>
public sealed class DebugWindow(string name, Vector2 size, MenuItem parent)
{
    public event Action? OnDrawWindow;

    public string Name => name;
    public string Path => $"{parent.Path}/{name}";
    public MenuItem Parent => parent;
    public Vector2 Size => size;
    public bool Enabled { get; set; }

    public void DrawWindow(int windowID) => GUIExtensions.WindowContent(() => Enabled = false, () => OnDrawWindow?.Invoke());
}
