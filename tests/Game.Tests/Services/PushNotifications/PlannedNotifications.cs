using System.Collections;
using Core.ServiceFramework;
using Services.PushNotifications;

namespace Game.Tests.Services.PushNotifications;

/// <summary>Only notes down what is to come.</summary>
sealed class PlannedNotifications() : Service(null, null), IPushNotificationsService
{
    readonly Dictionary<int, PushNotificationParams> _planned = [];

    public IReadOnlyDictionary<int, PushNotificationParams> AllPlannedNotifications => _planned;
    public PushNotificationData? LastTappedNotification { get; set; }
    public bool IsPermissionGranted => true;
    public bool IsProcessing => false;
    public bool IsNotificationEnabledByUser => true;

    public event Action? PermissionStatusChanged { add { } remove { } }
    public event Action? PushServiceStateChanged { add { } remove { } }

    public void SetNotificationEnabled(bool isEnabled, ServiceInitSourceEnum changeSource) { }
    public void OpenNotificationSettings() { }
    public void Schedule(PushNotificationParams arg) => _planned[arg.Id] = arg;
    public void CancelPendingNotification(int notificationId) => _planned.Remove(notificationId);

    public IEnumerator CancelAllPendingCoroutine()
    {
        _planned.Clear();
        yield break;
    }

    protected override Task InitAsyncInternal() => Task.CompletedTask;
}
