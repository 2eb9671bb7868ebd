using Engine;
using Plovrick.DebugSystem;

namespace Game.Tests.Services.Debugging;

public sealed class DebugMenuTests : IDisposable
{
    readonly TestHost _host = new();
    readonly List<string> _errors = [], _done = [];
    readonly float _row;

    public DebugMenuTests()
    {
        EngineConsole.Written += OnWritten;
        // Registered before there is a menu, it waits.
        Add("A/B", "A/C/D");
        var menu = SceneObject.Ui("menu").With(new DebugUISystem());
        menu.RectTransform!.Fill();
        Canvas.Make("canvas").Holding(menu);
        _host.Frames(2);
        _row = Screen.Height / 32f;
    }

    public void Dispose()
    {
        EngineConsole.Written -= OnWritten;
        _host.Dispose();
    }

    [Fact]
    public void EachPathIsRegisteredOnce()
    {
        Add("A/B", "A", "E");
        Assert.Equal(["The Action \"A/B\" already exists.", "The Action \"A\" already exists."], _errors);
        Assert.Equal(["A", "E"], DebugUISystem.Instance!.Menus.Select(item => item.Name));
        Assert.Equal(["A/B", "A/C"], DebugUISystem.Instance.Menus[0].MenuItems.Select(item => item.Path));
        DebugUISystem.DeRegisterAction("A/B");
        DebugUISystem.DeRegisterAction("E");
        Assert.Equal(["A", "A/C", "A/C/D"], DebugUISystem.Instance.Menus.SelectMany(item => item.WithAllBelow()).Select(item => item.Path));
    }

    [Fact]
    public void ListsOpenUntilSomethingElseIsPressed()
    {
        Add("E");
        var (a, c) = (DebugUISystem.Instance!.Menus[0], DebugUISystem.Instance.Menus[0].MenuItems[1]);
        Click(10, _row / 2);
        Click(30, _row * 2.6f);
        Assert.True(a.Enabled && c.Enabled);
        Click(c.Rect.X + 20, c.Rect.Y + _row / 2);
        Assert.Equal(["A/C/D"], _done);
        Assert.False(a.Enabled || c.Enabled);

        Click(10, _row / 2);
        Click(300, 600);
        Assert.False(a.Enabled);
        Click(10, _row / 2);
        Click(Screen.Width / 10f + 5, _row / 2);
        Assert.Equal(["A/C/D", "E"], _done);
        Assert.False(a.Enabled);
    }

    [Fact]
    public void AWindowStaysUntilItIsClosed()
    {
        int drawn = 0;
        DebugUISystem.RegisterWindow("W", new(200, 100), () => drawn++);
        var window = DebugUISystem.Instance!.Windows[0];
        Assert.Equal(new Rect(10, Screen.Height - 150, 200, 100), window.Rect);
        Click(Screen.Width / 10f + 5, _row / 2);
        Click(10, _row / 2);
        Click(300, 600);
        Assert.True(window.Enabled && drawn > 0);
        Click(window.Rect.X + 9, window.Rect.Y + 9);
        Assert.False(window.Enabled);
    }

    void Add(params ReadOnlySpan<string> paths)
    {
        foreach (string path in paths) DebugUISystem.RegisterAction(path, () => _done.Add(path));
    }

    /// <summary>From the top left.</summary>
    void Click(float x, float y)
    {
        _host.TapAt(new(x, Screen.Height - y));
        _host.Frame();
    }

    void OnWritten(ConsoleLevel level, string text)
    {
        if (level == ConsoleLevel.Error) _errors.Add(text);
    }
}
