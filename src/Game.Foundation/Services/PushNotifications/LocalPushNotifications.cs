using System.Security.Cryptography;
using Services.JsonSerialization;
using Services.Storage.Encryption;
using Services.Storage.LocalDatabase;

namespace Services.PushNotifications;

/// <summary>
/// Notifications for a system that can't keep them for the game, so they arrive only while it runs: as a message of the system, or in the game
/// when the player looks at it again. Of those that become due while the player is away, the newest with a gift counts as the one that brought the
/// player back.
/// </summary>
/// <param name="hasGift">Whether the player gets something for coming back by the notification with this id.</param>
/// <param name="showInGame">Shows one over the game.</param>
public sealed class LocalPushNotifications(
    IEngineLifecycle engineLifecycle, ILocalDatabaseService localDatabase, IJsonParserService jsonParser, ILogsService logsService,
    Func<int, bool> hasGift, Action<PushNotificationData> showInGame) : IPushNotificationsApi
{
    const string PlansKey = "PUSH_NOTIFICATIONS_PLANS";

    /// <summary>If a notification has been due for longer, the machine was asleep, and the text may no longer fit the time of day.</summary>
    static readonly TimeSpan Freshness = TimeSpan.FromMinutes(2);

    /// <summary>Plans count in whole minutes and leave out the rest. But what a notification tells of must be there when it comes.</summary>
    static readonly TimeSpan Rest = TimeSpan.FromMinutes(1);

    readonly AesEncryptionService _encryption = new();
    PushNotificationPlans _plans = new();
    PendingPushNotification? _missed;
    bool _isPlayerHere, _isChanged;

    public event Action<PendingPushNotification>? LocalNotificationExpired;
    public event Action<PendingPushNotification>? LocalNotificationDelivered;

    public bool Initialized { get; private set; }
    public IReadOnlyList<PendingPushNotification> PendingNotifications => _plans.Pending;

    public void PreInitialize()
    {
        if (Initialized) return;
        Initialized = true;
        _plans = Load();
        TakeDue();
        _isPlayerHere = EngineHost.Current.Platform.Window is { IsFocused: true, IsMinimised: false };
        engineLifecycle.AppFocusChanged += OnFocusChanged;
        // The database writes itself when the game ends.
        engineLifecycle.AppQuit += Store;
        new TickerWithInterval(engineLifecycle).IntervalTick += _ =>
        {
            BringDueAsync().Forget();
            if (!_isChanged) return;
            Store();
            localDatabase.Save();
        };
    }

    /// <summary>Always granted: the player decides with the switch in the game's settings.</summary>
    public Task<PushPermissionStatusEnum> RequestNotificationPermissionAsync() => Task.FromResult(PushPermissionStatusEnum.Granted);

    public void CancelNotification(int notificationId) =>
        _isChanged |= _plans.Pending.RemoveAll(pending => pending.Notification.Id == notificationId) > 0;

    public void CancelAllNotifications()
    {
        (_plans, _missed, _isChanged) = (new(), null, false);
        localDatabase.SetString(PlansKey, "");
        localDatabase.Save();
    }

    public PendingPushNotification ScheduleNotification(PushNotificationData notification, DateTime deliveryTime)
    {
        var pending = new PendingPushNotification(notification, deliveryTime + Rest);
        _plans.Pending.Add(pending);
        _isChanged = true;
        return pending;
    }

    public PushNotificationData CreateNotification() => new();

    public PushNotificationData? GetLastTappedNotification() =>
        _plans.BroughtBack is { } pending ? pending.Notification with { DeliveredAt = pending.DeliveryTime } : null;

    void OnFocusChanged(bool isFocused)
    {
        // The machine may have slept until now.
        if (isFocused && TakeDue() is [.., var newest]) Keep(newest);
        _isPlayerHere = isFocused;
        ShowMissed();
    }

    async Task BringDueAsync()
    {
        foreach (var due in TakeDue())
        {
            // A player who is in the game needs no reminder.
            if (_isPlayerHere) continue;
            var (title, body) = (due.Notification.Title ?? "", due.Notification.Body ?? "");
            if (DeviceClock.LocalNow - due.DeliveryTime < Freshness && await EngineHost.Current.Platform.Messages.ShowAsync(title, body)) continue;
            Keep(due);
            ShowMissed();
        }
    }

    /// <summary>The oldest first.</summary>
    List<PendingPushNotification> TakeDue()
    {
        var now = DeviceClock.LocalNow;
        var due = _plans.Pending.FindAll(pending => pending.DeliveryTime <= now);
        if (due.Count == 0) return due;
        _plans.Pending.RemoveAll(due.Contains);
        _isChanged = true;
        due.Sort(static (a, b) => a.DeliveryTime.CompareTo(b.DeliveryTime));
        if (!_isPlayerHere) _plans.BroughtBack = due.FindLast(pending => pending.Notification.Id is { } id && hasGift(id)) ?? _plans.BroughtBack;
        foreach (var pending in due) LocalNotificationDelivered?.Invoke(pending);
        return due;
    }

    /// <summary>One is enough for a player who comes back.</summary>
    void Keep(PendingPushNotification missed)
    {
        if (_missed is not null) LocalNotificationExpired?.Invoke(_missed);
        _missed = missed;
    }

    void ShowMissed()
    {
        if (!_isPlayerHere || _missed is not { } missed) return;
        _missed = null;
        showInGame(missed.Notification);
    }

    // ---- the device's file -----------------------------------------------------------------

    /// <summary>Encrypted with a key of this installation: notifications bring gifts, so plans copied from elsewhere must not count.</summary>
    void Store()
    {
        if (!_isChanged) return;
        _isChanged = false;
        localDatabase.SetString(PlansKey, Convert.ToBase64String(_encryption.Encrypt(jsonParser.Serialize(_plans), Device.Id)));
    }

    PushNotificationPlans Load()
    {
        try
        {
            string text = _encryption.Decrypt(Convert.FromBase64String(localDatabase.GetString(PlansKey, "")), Device.Id);
            // With a wrong key, decryption usually fails, but about one time in 256 it returns garbage.
            if (jsonParser.IsValidJson(text) && jsonParser.TryDeserialize<PushNotificationPlans>(text, out var plans)) return plans;
        }
        catch (Exception error) when (error is FormatException or CryptographicException)
        {
            logsService.Warning($"The planned notifications are not of this installation: {error.Message}");
        }
        return new();
    }
}

public sealed class PushNotificationPlans
{
    public List<PendingPushNotification> Pending { get; private set; } = [];

    /// <summary>Stays until a later one has brought the player back: a gift for it may still be waiting.</summary>
    public PendingPushNotification? BroughtBack { get; set; }
}
