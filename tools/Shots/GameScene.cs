using Client.Startup;
using Content;
using Core.Registry;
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
        var popups = regs.Resolve<IPopupsService>()!;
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

    /// <summary>Nothing opens by itself, so only what was asked for is in the picture.</summary>
    public static void Start()
    {
        GameContent.Register();
        QuietStart.Prepare(EngineHost.Current.Platform.Data);
        new SceneObject("bootstrap").Add<Bootstrapper>();
    }
}
