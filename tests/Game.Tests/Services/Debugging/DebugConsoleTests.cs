using Core.UI.Texts;
using Engine;
using Gameplay.Currencies;
using Services.Debugging.RuntimeDebugs;

namespace Game.Tests.Services.Debugging;

/// <summary>The console of the running game, as a developer switches it on.</summary>
public sealed class DebugConsoleTests : IDisposable
{
    readonly MemoryFolder _folder = new();
    readonly RunningGame _game;

    public DebugConsoleTests()
    {
        _folder.Folder("remoteconfig").Write("DebugConfig.json", """{"isConsoleOn":true}"""u8);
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
    public void EachFeatureHasATab()
    {
        var currencies = _game.Get<IGameCurrencyService>();
        var gold = currencies.GetBalanceValue(GameCurrencyConsts.GOLD);
        _game.Host.Tap("Currencies");
        Assert.Null(_game.Host.Element("RESET TIME SCALE"));
        _game.Host.Tap("PATH_ADD_CAPS_10000");
        Assert.Equal(gold + 10000, currencies.GetBalanceValue(GameCurrencyConsts.GOLD));

        _game.Get<IDebugService>().Console!.OpenTab("Debug/");
        Assert.NotNull(_game.Host.Element("RESET TIME SCALE"));
        Assert.Null(_game.Host.Element("PATH_ADD_CAPS_10000"));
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

    string? Label(string name) => _game.Host.Element(name)?.GetInChildren<TextProxy>()?.GetText();
}
