using Client.Gameplay;
using Client.Startup;
using Content;
using Content.Models;
using Core.Registry;
using Core.UI.Popups;
using Engine;
using Gameplay.Currencies;

namespace Players;

/// <summary>The whole game with its real content, as the program starts it.</summary>
public sealed class RunningGame : IDisposable
{
    readonly List<string> _errors = [];

    /// <param name="folder">What earlier runs have saved.</param>
    /// <param name="setup">In place of the game's own modes and start-up steps.</param>
    /// <param name="isQuiet">False to meet the story, and all that opens by itself, as a new player does.</param>
    /// <param name="time">When it is played.</param>
    /// <param name="pace">Seconds from one frame to the next: more on a slow machine.</param>
    /// <param name="hitches">The share of frames that take up to two seconds.</param>
    public RunningGame(
        IDataFolder? folder = null, GameplaySetup? setup = null, bool isQuiet = true, Action<string>? onWarning = null, DateTime? time = null,
        float pace = TestHost.FrameTime, float hitches = 0)
    {
        Host = new(folder: folder) { Pace = pace, Hitches = hitches };
        Host.Clock.UtcNow = time ?? Host.Clock.UtcNow;
        if (isQuiet) QuietStart.Prepare(Host.Platform.Data);
        SpriteCatalogue.Register(Host.Engine.Sprites);
        GameContent.Register();
        EngineConsole.Written += (level, text) =>
        {
            if (level == ConsoleLevel.Error) _errors.Add(text);
            if (level == ConsoleLevel.Warning) onWarning?.Invoke(text);
        };
        if (setup is not null) GameplayActivity.Instance.Setup = setup;
        new SceneObject("bootstrap").Add<Bootstrapper>();
        Host.Run(0.5f);
    }

    public TestHost Host { get; }

    /// <summary>The errors in the log, and the content that the game asked for by name and did not find.</summary>
    public IReadOnlyList<string> Errors => [.. _errors, .. MissingContent.All];

    public T Get<T>() => GlobalRegs.Regs.Need<T>();

    public int Balance(string currency) => Get<IGameCurrencyService>().GetBalanceValue(currency);

    /// <summary>Opens a popup and lets it arrive.</summary>
    public void Open(IPopupId popupId, PopupOpenParams? openParams = null)
    {
        Get<IPopupsService>().ShowPopup(popupId, openParams);
        Host.Run(1);
    }

    /// <summary>The text that an element shows.</summary>
    public string? Text(string name) => Host.Element(name)?.Get<Label>()?.Text;

    /// <summary>Whether the player can read these words anywhere.</summary>
    public bool Shows(string words) => Host.Scene.Objects.Any(
        thing => thing is { IsDestroyed: false, ActiveInTree: true } && thing.Get<Label>()?.Text.Contains(words, StringComparison.Ordinal) == true);

    public void Dispose() => Host.Dispose();
}
