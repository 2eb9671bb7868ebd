using Client.Startup;
using Content;
using Content.Ui;
using Content.Ui.Notices;
using Content.Ui.Popups;
using Core.Common;
using Core.Events;
using Core.Registry;
using Core.Startup;
using Core.UI.Screens;
using Engine;
using Features.Feedback;
using Players;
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
        regs.Need<IEventBus>().Fire(new PreloaderGameEvents.PreloaderHideEvent());
        picture.Destroy();
        regs.Need<IEventBus>().Fire(new StartupFailedEvent("Ringroll"));
    }, 1);

    /// <summary>What a player sees whose version is too old to be played.</summary>
    public static void Update()
    {
        GameContent.Register();
        EngineHost.Current.Platform.Data.WriteConfig(
            "ForceUpdate", $$"""{"updateRules":[{"versionsToUpdate":["{{ClientConfigUtils.APP_VERSION}}"],"updateRule":"ForceUpdate"}]}""");
        QuietStart.Prepare(EngineHost.Current.Platform.Data);
        StartScene.OpenAsync(LoadingPicture.Template).Forget();
    }

    /// <summary>Gives so many stars in the window that asks for an opinion, and then types these words.</summary>
    public static void Feedback(int stars, string? words = null) => GameScene.Run(regs =>
    {
        regs.Need<IFeedbackService>().ShowFeedbackPopup();
        Tweens.After(0.8f, () =>
        {
            GameScene.Press($"star{stars}");
            if (words is null) return;
            GameScene.Press("rate");
            EngineHost.Current.Scene.Objects.Select(static thing => thing.Get<InputField>()).First(static field => field is not null)!.Text = words;
        });
    });

    public static void Banner() => GameScene.Run(static _ =>
    {
        var banner = NotificationBanner.Build();
        banner.Get<NotificationBannerView>()!.Shown.Invoke(Words.Of("NOTIFICATION_12H_TITLE"), Words.Of("NOTIFICATION_12H_MESSAGE"));
    }, 1);
}
