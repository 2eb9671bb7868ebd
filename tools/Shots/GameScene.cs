using Client.Startup;
using Content;
using Core.Registry;
using Core.UI.Popups;
using Engine;

namespace Shots;

/// <summary>Parts of the interface in the running game, in front of the board.</summary>
static class GameScene
{
    /// <summary>Opens a popup as the game does.</summary>
    public static void Popup(IPopupId popupId, PopupOpenParams? openParams = null) => Run(regs =>
    {
        var popups = regs.Resolve<IPopupsService>()!;
        popups.RegisterPopupTypes([popupId]);
        popups.ShowPopup(popupId, openParams);
    });

    /// <summary>Starts the game, and does something in it as soon as its services are there.</summary>
    public static void Run(Action<IRegs> show)
    {
        BoardScene.Build();
        GameContent.Register();
        new SceneObject("bootstrap").Add<Bootstrapper>();
        Tweens.After(0.2f, () => show(GlobalRegs.Regs));
    }
}
