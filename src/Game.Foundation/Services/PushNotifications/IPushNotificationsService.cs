using System.Collections;

namespace Services.PushNotifications;

/// <summary>Messages that call the player back to the game.</summary>
public interface IPushNotificationsService : IService
{
    /// <inheritdoc cref="IPushNotificationsApi.GetLastTappedNotification"/>
    PushNotificationData? LastTappedNotification { get; }

    /// <summary>The system's permission.</summary>
    bool IsPermissionGranted { get; }

    /// <summary>Notifications are being switched on, and it is not known yet whether that succeeds.</summary>
    bool IsProcessing { get; }

    /// <summary>The player's own choice.</summary>
    bool IsNotificationEnabledByUser { get; }

    /// <summary>What this run has planned, by id.</summary>
    IReadOnlyDictionary<int, PushNotificationParams> AllPlannedNotifications { get; }

    event Action? PermissionStatusChanged;
    event Action? PushServiceStateChanged;

    void SetNotificationEnabled(bool isEnabled, ServiceInitSourceEnum changeSource);

    /// <summary>A coroutine that cancels one by one all notifications that have not arrived yet, also those of earlier runs.</summary>
    IEnumerator CancelAllPendingCoroutine();

    void OpenNotificationSettings();

    /// <summary>Plans a notification. It may arrive later than asked for: nobody is woken at night.</summary>
    void Schedule(PushNotificationParams arg);

    void CancelPendingNotification(int notificationId);
}

/// <summary>Who last started or stopped the notifications.</summary>
public enum ServiceInitSourceEnum
{
    ManuallyByUser = 0,
    AutomaticallyOnStart = 1,
}

/// <param name="Title">As the player reads it.</param>
/// <param name="Body">As the player reads it.</param>
/// <param name="IntervalMinutes">From now.</param>
/// <param name="RemoveIfAlreadyExists">Takes the place of one with the same id.</param>
public sealed record PushNotificationParams(int Id, string Title, string Body, int IntervalMinutes, bool RemoveIfAlreadyExists)
{
    public override string ToString() => $"{(PushNotificationIdEnum)Id}, Mins:{IntervalMinutes}";
}

/// <summary>A notification as the system holds it.</summary>
public sealed record PushNotificationData
{
    public int? Id { get; set; }
    public string? Title { get; set; }
    public string? Body { get; set; }
    public int? BadgeNumber { get; set; }

    /// <summary>By the device's own clock. Only set for a notification that has brought the player back.</summary>
    public DateTime? DeliveredAt { get; init; }
}
