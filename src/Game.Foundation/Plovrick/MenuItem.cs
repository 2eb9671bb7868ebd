namespace Plovrick.DebugSystem;

/// <summary>An entry of the <see cref="DebugUISystem"/>, with those below it.</summary>
public sealed class MenuItem(string name, DebugUISystem.MenuType menuType, Action? action = null, MenuItem? parent = null)
{
    static int _count;

    static MenuItem() => TestReset.Register(() => _count = 0);

    public string Name => name;
    public string Path { get; } = parent is null ? name : $"{parent.Path}/{name}";

    /// <summary>Unique among all entries.</summary>
    public int Index { get; } = _count++;

    public int Depth { get; } = parent is null ? 0 : parent.Depth + 1;
    public DebugUISystem.MenuType MenuType => menuType;
    public List<MenuItem> MenuItems { get; } = [];

    /// <summary>What a click does, or what draws the window.</summary>
    public Action? Action => action;

    /// <summary>Its list is open, or its window is shown.</summary>
    public bool Enabled { get; set; }

    public MenuItem? Parent => parent;

    /// <summary>Where its list or window was drawn last.</summary>
    public Rect Rect { get; set; }

    /// <summary>How far its list begins below the one that it opens from.</summary>
    public float StartHeight { get; set; }

    /// <summary>Left edge of its button in the bar.</summary>
    public float Alignment { get; set; }

    public IEnumerable<MenuItem> WithAllBelow() => MenuItems.SelectMany(static item => item.WithAllBelow()).Prepend(this);

    /// <summary>Disables this entry too.</summary>
    public void DisableAllChildren()
    {
        foreach (var item in WithAllBelow()) item.Enabled = false;
    }
}
