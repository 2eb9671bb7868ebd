using System.Numerics;

namespace Plovrick.DebugSystem;

/// <summary>
/// A menu for developers: a bar along the top edge, lists below it, and windows. Features register their entries by a path:
/// <c>RegisterAction("Board/Roll", Roll)</c>.
/// </summary>
public sealed class DebugUISystem : GuiSurface
{
    const float BarWidth = 1 / 10f, BarHeight = 1 / 32f;

    static readonly List<Action<DebugUISystem>> _waiting = [];

    static DebugUISystem() => TestReset.Register(static () =>
    {
        Instance = null;
        _waiting.Clear();
    });

    public enum MenuType { Menu, SubMenu, Window, Action }

    public enum PathType { Window, Action }

    /// <summary>The menu that was created last.</summary>
    public static DebugUISystem? Instance { get; private set; }

    public List<MenuItem> Menus { get; } = [];
    public List<MenuItem> Windows { get; } = [];

    /// <summary>Index of the menu that the last click in the bar opened; -1 if it opened none.</summary>
    public int ActiveMenu { get; private set; } = -1;

    static Vector2 BarButton => Screen.Size * new Vector2(BarWidth, BarHeight);

    IEnumerable<MenuItem> AllItems => Menus.SelectMany(static item => item.WithAllBelow());

    public static void RegisterAction(string path, Action action) => OnceAwake(menu => menu.Register(path, PathType.Action, action));

    public static void RegisterWindow(string path, Vector2 defaultSize, Action onDrawWindow) => OnceAwake(menu =>
    {
        menu.Register(path, PathType.Window, onDrawWindow);
        // A window that asks for the whole screen must not cover the bar, nor reach beyond the edges.
        var size = Vector2.Min(defaultSize, new(Screen.Width - 20, Screen.Height - 50 - BarButton.Y));
        foreach (var item in menu.AllItems)
            if (item.Path == path) item.Rect = new(new(10, Screen.Height - 50 - size.Y), size);
    });

    public static void RegisterPath(string path, PathType pathType, Action action) => OnceAwake(menu => menu.Register(path, pathType, action));

    /// <summary>
    /// Removes the entry named by the first two segments of the path. A path of one segment removes a whole menu from the bar. Open windows stay.
    /// </summary>
    public static void DeRegisterAction(string path) => OnceAwake(menu =>
    {
        string[] names = path.Split('/');
        if (menu.Menus.Find(item => item.Name == names[0]) is not { } first) return;
        menu.CloseLists();
        if (names.Length == 1) menu.Menus.Remove(first);
        else if (first.MenuItems.Find(item => item.Name == names[1]) is { } second) first.MenuItems.Remove(second);
    });

    /// <summary>Changes that are made before the menu exists are applied when it is created.</summary>
    static void OnceAwake(Action<DebugUISystem> change)
    {
        if (Instance.Exists()) change(Instance);
        else _waiting.Add(change);
    }

    void Register(string path, PathType pathType, Action action)
    {
        if (AllItems.Any(item => item.Path == path))
        {
            EngineConsole.Error($"The {pathType} \"{path}\" already exists.");
            return;
        }
        string[] names = path.Split('/');
        MenuItem? parent = null;
        for (int i = 0; i < names.Length; i++)
        {
            var siblings = parent?.MenuItems ?? Menus;
            var item = siblings.Find(item => item.Name == names[i]);
            if (item is null)
            {
                bool isLeaf = i == names.Length - 1;
                var type = !isLeaf ? parent is null ? MenuType.Menu : MenuType.SubMenu : pathType == PathType.Action ? MenuType.Action : MenuType.Window;
                siblings.Add(item = new(names[i], type, isLeaf ? action : null, parent));
                if (type == MenuType.Window) Windows.Add(item);
            }
            parent = item;
        }
    }

    protected override void OnCreated()
    {
        Instance = this;
        foreach (var change in _waiting) change(this);
        _waiting.Clear();
    }

    protected override void OnGui()
    {
        int size = (int)MathF.Max(6, MathF.Round(MathF.Max(Screen.Width, Screen.Height) / 100f));
        var style = Gui.Skin.Label with { FontSize = size, Align = TextAlign.Center };
        GUIExtensions.Toolbar(Vector2.Zero, BarButton, [.. Menus.Select(static item => item.Name)], OnBarClicked, style);
        if (ActiveMenu >= 0 && ActiveMenu < Menus.Count) DrawList(Menus[ActiveMenu], style);
        foreach (var window in Windows.ToArray())
            if (window.Enabled) window.Rect = GUIExtensions.Window(window.Index, window.Name, window.Rect, window.Action!, () => window.Enabled = false);
        if (Gui.IsPressFree && !AllItems.Any(static item => item is { MenuItems.Count: > 0, Enabled: true } && item.Rect.Contains(Gui.Pointer))) CloseLists();
    }

    void OnBarClicked(int index, Rect button)
    {
        var item = Menus[index];
        bool opens = Use(item) && item.Enabled;
        ActiveMenu = opens ? index : -1;
        item.Alignment = button.X;
        if (opens || item.MenuItems.Count == 0) CloseLists(item);
    }

    void DrawList(MenuItem item, GuiStyle style)
    {
        if (!item.Enabled || item.MenuItems.Count == 0) return;
        MenuItem[] children = [.. item.MenuItems];
        var place = item.Parent is { } parent
            ? new Vector2(parent.Rect.MaxX, parent.Rect.Y + item.StartHeight)
            : new(item.Alignment, BarButton.Y);
        item.Rect = GUIExtensions.Dropdown(
            item.Index, place, BarButton, [.. children.Select(static child => child.Name)], [.. children.Select(static child => child.MenuItems.Count > 0)],
            Choose, style);
        foreach (var child in children) DrawList(child, style);

        void Choose(int index)
        {
            var child = children[index];
            child.StartHeight = BarButton.Y * index;
            if (Use(child)) Close(item.WithAllBelow().Where(below => below != item && below != child));
            else CloseLists(child);
        }
    }

    /// <summary>Runs an action, shows or hides a window, opens or closes a list; true for a list.</summary>
    static bool Use(MenuItem item)
    {
        if (item.MenuType == MenuType.Action) item.Action?.Invoke();
        else item.Enabled = !item.Enabled;
        return item.MenuType is MenuType.Menu or MenuType.SubMenu;
    }

    void CloseLists(MenuItem? butFor = null) => Close(AllItems.Where(item => item != butFor));

    static void Close(IEnumerable<MenuItem> items)
    {
        foreach (var item in items)
            if (item.MenuItems.Count > 0) item.Enabled = false;
    }
}
