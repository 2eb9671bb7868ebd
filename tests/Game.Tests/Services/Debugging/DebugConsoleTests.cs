using System.Numerics;
using Core.GameTime;
using Core.UI.Texts;
using Core.Utilities;
using Engine;
using Gameplay.Currencies;
using Plovrick.DebugSystem;
using Services.Debugging.RuntimeDebugs;

namespace Game.Tests.Services.Debugging;

/// <summary>The console of the running game, as a developer switches it on.</summary>
public sealed class DebugConsoleTests : IDisposable
{
    readonly MemoryFolder _folder = new();
    readonly RunningGame _game;

    public DebugConsoleTests()
    {
        _folder.WriteConfig("DebugConfig", """{"isConsoleOn":true}""");
        _game = new(_folder);
        Assert.Null(_game.Host.Element("RESET TIME SCALE"));
        _game.Host.Tap("debug_switch");
    }

    public void Dispose()
    {
        Assert.Empty(_game.Errors);
        _game.Dispose();
    }

    [Fact]
    public void ItsButtonsActAndSayWhatTheyChanged()
    {
        _game.Host.Tap("CHANGE TIME SCALE");
        _game.Host.Frame();
        Assert.Equal("RESET TIME SCALE: 2", Label("RESET TIME SCALE"));
        _game.Host.Tap("RESET TIME SCALE");
        _game.Host.Tap("CHANGE TIME SCALE -1");
        _game.Host.Tap("CHANGE TIME SCALE -1");
        Assert.Equal(0, EngineTime.Scale);
    }

    [Fact]
    public void FeaturesHaveTabsOfTheirOwn()
    {
        var currencies = _game.Get<IGameCurrencyService>();
        var gold = currencies.GetBalanceValue(GameCurrencyConsts.GOLD);
        _game.Host.Tap("Currencies");
        Assert.Null(_game.Host.Element("RESET TIME SCALE"));
        _game.Host.Tap("PATH_ADD_CAPS_10000");
        Assert.Equal(gold + 10000, currencies.GetBalanceValue(GameCurrencyConsts.GOLD));

        // A text takes the place that it needs. The first notifications are planned when the dice run low.
        currencies.ChangeBalance(new(GameCurrencyConsts.DICE, 0, BalanceChangeTypeEnum.SetZero, "test"));
        _game.Host.Run(5);
        _game.Host.Tap("PUSHES");
        _game.Host.Frames(3);
        Assert.InRange(_game.Host.Element("PendingNotifications")!.RectTransform!.Size.Y, 600, 2000);

        _game.Get<IDebugService>().Console!.OpenTab("Debug/");
        Assert.NotNull(_game.Host.Element("RESET TIME SCALE"));
        Assert.Null(_game.Host.Element("PATH_ADD_CAPS_10000"));
    }

    [Fact]
    public void ItShowsTheLinesThatDevelopersDrawInTheWorld()
    {
        var middle = Camera.Active!.ScreenToWorld(new(Screen.Width / 2, Screen.Height / 2, 10));
        _game.Get<IEngineLifecycle>().GizmoDrawCall += () => GizmoUtils.DrawGizmoCircle(middle, 1, Color.White);
        _game.Host.Frames(3);
        var seen = new Corners();
        _game.Host.Element("gizmos")!.GetInParents<Canvas>()!.Paint(seen);
        Assert.Equal(36 * 6, seen.Places.Count);
        var center = seen.Places.Aggregate(Vector2.Add) / seen.Places.Count;
        Assert.True(Vector2.Distance(center, Screen.Size / 2) < Screen.Height * 0.02f, $"{center}");
    }

    [Fact]
    public void ItShowsTheLogAndTheFrameRate()
    {
        _game.Host.Tap("ConsoleOn");
        _game.Host.Tap("ConsoleOn");
        EngineConsole.Warning("The dice are loaded.\nat Dice.Throw");
        _game.Host.Tap("PerformanceOn");
        _game.Host.Run(1);
        Assert.Equal("The dice are loaded.", _game.Text("line"));
        Assert.StartsWith("60 fps", _game.Text("frames"));
        _game.Host.Tap("ConsoleOff");
        _game.Host.Tap("PerformanceOff");
        Assert.Null(_game.Host.Element("line"));
        Assert.Null(_game.Host.Element("frames"));
    }

    [Fact]
    public void ItSwitchesTheMenuOnAndOff()
    {
        Assert.Null(DebugUISystem.Instance);
        _game.Host.Tap("DebugMenu");
        _game.Host.Frames(2);
        Assert.Equal(["Demo"], DebugUISystem.Instance!.Menus.Select(item => item.Name));
        Assert.Equal("Debug Menu: True", Label("DebugMenu"));
        _game.Host.Tap("DebugMenu");
        Assert.Null(_game.Host.Element("menu"));
    }

    string? Label(string name) => _game.Host.Element(name)?.GetInChildren<TextProxy>()?.GetText();

    /// <summary>Keeps where triangles are painted, in pixels.</summary>
    sealed class Corners : IUiPainter
    {
        Matrix3x2 _toScreen;

        public List<Vector2> Places { get; } = [];

        public void Place(Matrix3x2 toScreen, float alpha, Rect? clip) => _toScreen = toScreen;
        public void Plate(Rect rect, PlateStyle style, Color tint) { }
        public void Picture(Rect rect, Sprite sprite, Color tint) { }
        public void Mask(Rect rect, Sprite sprite) { }
        public void PictureOutsideMask(Rect rect, Sprite sprite, Color tint) { }
        public void Text(TextLayout text, Vector2 topLeft, Color tint, TextStyle style) { }

        public void Triangles(ReadOnlySpan<(Vector2 Place, Color Color)> corners)
        {
            foreach (var (place, _) in corners) Places.Add(Vector2.Transform(place, _toScreen));
        }
    }
}
