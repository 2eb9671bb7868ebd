namespace Services.PushNotifications;

/// <summary>What a system does for notifications: holds them until they are due, and brings them.</summary>
public interface IPushNotificationsApi
{
    bool Initialized { get; }

    /// <summary>What has not arrived yet, also from earlier runs.</summary>
    IReadOnlyList<PendingPushNotification> PendingNotifications { get; }

    /// <summary>The player has never seen it, and it will not come any more.</summary>
    event Action<PendingPushNotification>? LocalNotificationExpired;

    /// <summary>It became due while the game was running.</summary>
    event Action<PendingPushNotification>? LocalNotificationDelivered;

    void PreInitialize();

    /// <summary>May ask the player.</summary>
    Task<PushPermissionStatusEnum> RequestNotificationPermissionAsync();

    void CancelNotification(int notificationId);
    void CancelAllNotifications();

    /// <param name="notification">From <see cref="CreateNotification"/>.</param>
    /// <param name="deliveryTime">By the device's own clock.</param>
    /// <returns>Null when it can't be planned.</returns>
    PendingPushNotification? ScheduleNotification(PushNotificationData notification, DateTime deliveryTime);

    PushNotificationData? CreateNotification();

    /// <summary>The last notification that brought the player back, perhaps in an earlier run; null if none has.</summary>
    PushNotificationData? GetLastTappedNotification();
}

/// <summary>The system's answer.</summary>
public enum PushPermissionStatusEnum
{
    RequestPending = 0,
    Granted = 1,
    Denied = 2,
}

/// <param name="DeliveryTime">By the device's own clock.</param>
public sealed record PendingPushNotification(PushNotificationData Notification, DateTime DeliveryTime);
