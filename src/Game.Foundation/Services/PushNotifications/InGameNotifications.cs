using Services.Database.PooledTemplates;

namespace Services.PushNotifications;

/// <summary>Shows notifications over the game: those that the player missed, and that progress can't be saved.</summary>
public sealed class InGameNotifications(ITemplatesPool templates)
{
    Task<SceneObject?>? _banner;

    public async Task ShowAsync(PushNotificationData notification)
    {
        _banner ??= templates.GetInstanceAsync("notification_banner");
        (await _banner)?.Get<NotificationBannerView>()?.Shown.Invoke(notification.Title ?? "", notification.Body ?? "");
    }
}

/// <summary>The event that the banner's template listens to.</summary>
public sealed class NotificationBannerView : Component
{
    /// <summary>With title and text.</summary>
    public EngineEvent<string, string> Shown { get; } = new();
}
