using Services.Database.PooledTemplates;

namespace Services.PushNotifications;

/// <summary>Shows notifications over the game, for a player who didn't see them elsewhere.</summary>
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
