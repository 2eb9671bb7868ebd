using Client.Startup;
using Content;
using Content.Ui;
using Core.Registry;
using Core.UI.Buttons;
using Core.UI.Popups;
using Engine;
using Players;

namespace Shots;

/// <summary>The running game, and parts of its interface in front of the board.</summary>
static class GameScene
{
    /// <summary>Opens a popup as the game does.</summary>
    public static void Popup(IPopupId popupId, PopupOpenParams? openParams = null) => Run(regs =>
    {
        var popups = regs.Need<IPopupsService>();
        popups.RegisterPopupTypes([popupId]);
        popups.ShowPopup(popupId, openParams);
    });

    /// <summary>Starts the game, and does something in it.</summary>
    /// <param name="show">What is to be seen.</param>
    /// <param name="at">Seconds after the start: when the services are there, or shortly before the picture is taken.</param>
    public static void Run(Action<IRegs> show, float at = 0.2f)
    {
        Start();
        Tweens.After(at, () => show(GlobalRegs.Regs));
    }

    /// <summary>A button that can be seen, by its name.</summary>
    public static void Press(string button) => EngineHost.Current.Scene.Objects.Where(thing => thing.ActiveInTree && thing.Name == button)
        .Select(static thing => thing.Get<ButtonEx>()).First(static found => found is not null)!.ExternalClick();

    /// <summary>What a new player meets, after the question for consent. The first cutscene is left after one and a half seconds.</summary>
    public static void FirstStart()
    {
        // In real time, because motions run ahead while the game is loading.
        Tweens.After(1.5f, static () => Press("skip")).InRealTime();
        GameContent.Register();
        QuietStart.AnswerConsent(EngineHost.Current.Platform.Data);
        StartScene.OpenAsync(LoadingPicture.Template).Forget();
    }

    /// <summary>Nothing opens by itself, so only what was asked for is in the picture.</summary>
    public static void Start()
    {
        GameContent.Register();
        QuietStart.Prepare(EngineHost.Current.Platform.Data);
        new SceneObject("bootstrap").Add<Bootstrapper>();
    }
}
