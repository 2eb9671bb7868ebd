using Content.Ui;
using Content.Ui.Notices;
using Content.Ui.Popups;
using Core.Events;
using Core.Startup;
using Core.UI.Screens;
using Services.PushNotifications;

namespace Shots;

/// <summary>Windows and notes that come from outside the game: terms, updates, opinions, messages.</summary>
static class NoticeScenes
{
    public static void Consent()
    {
        Content.Wording.TextTables.Register();
        LoadingPicture.Template.Make();
        _ = new ConsentWindow();
    }

    /// <summary>The game can't go on, long after its start.</summary>
    public static void Failure() => GameScene.Run(static regs =>
    {
        var picture = LoadingPicture.Template.Make();
        regs.Resolve<IEventBus>()!.Fire(new PreloaderGameEvents.PreloaderHideEvent());
        picture.Destroy();
        regs.Resolve<IEventBus>()!.Fire(new StartupFailedEvent("Ringroll"));
    }, 1);

    public static void Update() => GameScene.Run(static _ => PopupLooks.Show(static () => new ForceUpdateWindow(), static (made, view) => made.Make(view)));

    public static void Feedback(int stars, string? words = null) => GameScene.Run(_ =>
    {
        var window = PopupLooks.Show(static () => new FeedbackWindow(), static (made, view) => made.Make(view));
        window.Reward.SetText("+10<sprite name=dice>");
        window.ShowStars(stars);
        window.ShowPage(isWriting: words != null);
        if (words != null) window.Words.Text = words;
    });

    public static void Banner() => GameScene.Run(static _ =>
    {
        var banner = NotificationBanner.Build();
        banner.Get<NotificationBannerView>()!.Shown.Invoke(Words.Of("NOTIFICATION_12H_TITLE"), Words.Of("NOTIFICATION_12H_MESSAGE"));
    }, 1);
}
