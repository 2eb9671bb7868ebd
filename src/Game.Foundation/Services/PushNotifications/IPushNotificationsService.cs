namespace Services.PushNotifications;

/// <summary>Who last started or stopped the notifications.</summary>
public enum ServiceInitSourceEnum
{
    ManuallyByUser = 0,
    AutomaticallyOnStart = 1,
}

/// <summary>Messages that reach the player while the game is closed.</summary>
public interface IPushNotificationsService : IService
{
    /// <summary>The player's own choice.</summary>
    bool IsNotificationEnabledByUser { get; }

    /// <summary>The system's.</summary>
    bool IsPermissionGranted { get; }

    /// <summary>Busy with a change: it is not known yet how that ends.</summary>
    bool IsProcessing { get; }

    event Action? PermissionStatusChanged;
    event Action? PushServiceStateChanged;

    void SetNotificationEnabled(bool isEnabled, ServiceInitSourceEnum changeSource);
}
