using Client.Gameplay.Ringroll.Catapult.Screens;
using Client.Gameplay.Ringroll.Jail.Screens;
using Content.Ringroll.Screens;
using Core.UI.Elements;
using Core.UI.Visibility;
using Engine;

namespace Shots;

/// <summary>The parts of the board's screen that are shown in jail and in the air.</summary>
static class PunishmentScenes
{
    public static void Jail(Func<JailScreenView, UIViewElement> panel) => GameScene.Run(_ =>
    {
        var view = Canvas.Make("screen").Holding(JailScreen.Build()).Find("jail")!.Get<JailScreenView>()!;
        view.VisibilityComponent.SetVisible(new(new VisibilityParams(true, isAnimated: true, 1)));
        panel(view).SetVisible(new(true));
        view.ElapsedInfoChanged.Invoke("2/3");
        view.BackgroundPictureFillChanged.Invoke(0.4f);
        view.PenaltyButton.PriceInfoChanged.Invoke("-15%");
        if (panel(view) == view.FailView) view.SetBackgroundShadowVisible(true, 0);
    });

    public static void Catapult() => GameScene.Run(static _ =>
    {
        var view = Canvas.Make("screen").Holding(CatapultScreen.Build()).Find("catapult")!.Get<CatapultScreenView>()!;
        view.VisibilityComponent.SetVisible(new(new VisibilityParams(true, isAnimated: true, 1)));
        view.TimeElapsedChanged.Invoke("00:29");
        view.SkipButton.PriceInfoChanged.Invoke("-15%");
    });
}
