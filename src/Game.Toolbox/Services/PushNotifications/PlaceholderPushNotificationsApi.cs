namespace Services.PushNotifications;

/// <summary>Accepts all notifications, and delivers none.</summary>
public sealed class PlaceholderPushNotificationsApi : IPushNotificationsApi
{
    const float AnswerDelay = 1;

    public bool Initialized => true;
    public IReadOnlyList<PendingPushNotification> PendingNotifications => [];

    public event Action<PendingPushNotification>? LocalNotificationExpired { add { } remove { } }
    public event Action<PendingPushNotification>? LocalNotificationDelivered { add { } remove { } }

    public void PreInitialize() { }

    public async Task<PushPermissionStatusEnum> RequestNotificationPermissionAsync()
    {
        await MainLoop.Seconds(AnswerDelay);
        return PushPermissionStatusEnum.Granted;
    }

    public void CancelNotification(int notificationId) { }
    public void CancelAllNotifications() { }
    public PendingPushNotification ScheduleNotification(PushNotificationData notification, DateTime deliveryTime) => new(new(), DeviceClock.LocalNow);
    public PushNotificationData CreateNotification() => new();
    public PushNotificationData GetLastTappedNotification() => new();
}
