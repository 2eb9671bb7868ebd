using Core.UI.Localization;
using Core.UI.Screens;
using Services.PushNotifications;
using Services.Storage.Runtime;

namespace Services.Profile;

/// <summary>Tells the player that progress can't be saved, repeats it at each return to the game, and tells when saving works again.</summary>
public sealed class SavingNotice
{
    readonly IFileIOService _files;
    readonly InGameNotifications _notifications;
    readonly ILocalizationService _localization;

    public SavingNotice(
        IFileIOService files, InGameNotifications notifications, ILocalizationService localization, IEngineLifecycle lifecycle, IEventBus eventBus)
    {
        (_files, _notifications, _localization) = (files, notifications, localization);
        files.CanWriteChanged += Show;
        lifecycle.AppFocusChanged += isFocused =>
        {
            if (isFocused) Remind();
        };
        eventBus.Subscribe<PreloaderGameEvents.PreloaderHideEvent>(_ => Remind());
    }

    public void Remind()
    {
        if (!_files.CanWrite) Show();
    }

    void Show()
    {
        string key = _files.CanWrite ? "SAVING_WORKS_AGAIN" : "SAVING_FAILS";
        _notifications.ShowAsync(new() { Title = _localization.Get($"{key}_TITLE"), Body = _localization.Get($"{key}_BODY") }).Forget();
    }
}
