using System.Collections;
using Gameplay.Conditions;
using Services.Configuration;
using Services.DateTimes;
using Services.Storage.LocalDatabase;
using State = Services.PushNotifications.PushNotificationServiceStateEnum;

namespace Services.PushNotifications;

/// <summary>
/// READY once notifications are allowed, which may take until the player switches them on. Keeps what this run has planned: each time that
/// notifications are switched on, the system gets all of it again.
/// </summary>
public sealed class PushNotificationsService : Service, IPushNotificationsService
{
    const string EnabledByUserKey = "PUSH_NOTIFICATIONS_PERMISSION_USER_ENABLED", DialogEverShownKey = "PUSH_NOTIFICATIONS_DIALOG_EVER_SHOWN";

    /// <summary>Seconds that the player has to change the system's settings before they are checked again.</summary>
    const float SettingsWait = 3;

    readonly IDateTimeService _dateTimeService;
    readonly ILocalDatabaseService _localDatabase;
    readonly IGameConditionsService _gameConditionsService;
    readonly IConfigProxy<PushNotificationsCommonConfig> _config;
    readonly Lazy<IPushNotificationsApi> _api;
    readonly Dictionary<int, PushNotificationParams> _planned = [];
    readonly Dictionary<int, DateTime> _deliveryTimes = [];
    readonly Queue<int> _changedIds = [];
    ConditionRuntime? _initCondition;
    IEnumerator? _startupCancels;
    ServiceInitSourceEnum _initSource;
    PushPermissionStatusEnum _permissionStatus;
    State _state;
    float _secondsLeft;

    /// <param name="apiFactory">Called when the system's notifications are first needed.</param>
    public PushNotificationsService(
        IEngineLifecycle engineLifecycle, IDateTimeService dateTimeService, ILocalDatabaseService localDatabase,
        IConfigProxy<PushNotificationsCommonConfig> config, IGameConditionsService gameConditionsService, Func<IPushNotificationsApi> apiFactory,
        ServiceInitParams? serviceInitParams, ILogsService logsService) : base(serviceInitParams, logsService)
    {
        (_dateTimeService, _localDatabase, _config, _gameConditionsService) = (dateTimeService, localDatabase, config, gameConditionsService);
        _api = new(apiFactory);
        engineLifecycle.FrameTick += Update;
    }

    public event Action? PermissionStatusChanged;
    public event Action? PushServiceStateChanged;

    public PushNotificationData? LastTappedNotification => Api.GetLastTappedNotification();
    public bool IsPermissionGranted => _permissionStatus == PushPermissionStatusEnum.Granted;
    public bool IsProcessing => _state is > State.NotInitialized and < State.GrantedRunning;
    public IReadOnlyDictionary<int, PushNotificationParams> AllPlannedNotifications => _planned;

    public bool IsNotificationEnabledByUser
    {
        get => _localDatabase.GetBool(EnabledByUserKey, true);
        private set
        {
            _localDatabase.SetBool(EnabledByUserKey, value);
            PermissionStatusChanged?.Invoke();
        }
    }

    protected override bool MayWaitForPlayer => true;

    IPushNotificationsApi Api => _api.Value;

    /// <summary>Whether a refusal may be an old one, which only the system's settings can change.</summary>
    bool IsNotificationDialogEverShown
    {
        get => _localDatabase.GetBool(DialogEverShownKey, true);
        set => _localDatabase.SetBool(DialogEverShownKey, value);
    }

    // ---- what others ask for ---------------------------------------------------------------

    public void SetNotificationEnabled(bool isEnabled, ServiceInitSourceEnum changeSource)
    {
        _initSource = changeSource;
        IsNotificationEnabledByUser = isEnabled;
        if (isEnabled) SetLocalCycleState(State.InitEntered);
        else DisablePushNotifications();
    }

    public void Schedule(PushNotificationParams arg)
    {
        _planned[arg.Id] = arg;
        _deliveryTimes[arg.Id] = ClampToDayTime(_dateTimeService.LocalDateTime.AddMinutes(arg.IntervalMinutes));
        LogsService.Verbose($"[{arg}][deliveryTime = {_deliveryTimes[arg.Id]}]");
        PassOn(arg.Id);
    }

    public void CancelPendingNotification(int notificationId)
    {
        _planned.Remove(notificationId);
        PassOn(notificationId);
    }

    public IEnumerator CancelAllPendingCoroutine()
    {
        foreach (var pending in Api.PendingNotifications.ToArray())
        {
            if (pending.Notification.Id is { } id) Api.CancelNotification(id);
            yield return null;
        }
    }

    public void OpenNotificationSettings() => LogsService.Warning("This system has no settings for the game's notifications.");

    // ---- the way to the permission ---------------------------------------------------------

    protected override Task InitAsyncInternal()
    {
        if (!IsNotificationEnabledByUser)
        {
            DisablePushNotifications();
            return Task.CompletedTask;
        }
        _initCondition = _gameConditionsService.CreateConditionModel(_config.Config.InitCondition);
        if (_initCondition.IsPassed) OnInitConditionPassed();
        else _initCondition.ConditionPassed += OnInitConditionPassed;
        return Task.CompletedTask;
    }

    void OnInitConditionPassed()
    {
        _initCondition!.ConditionPassed -= OnInitConditionPassed;
        _initCondition.Dispose();
        // The player may have switched them off in the meantime.
        if (!IsNotificationEnabledByUser) return;
        _initSource = ServiceInitSourceEnum.AutomaticallyOnStart;
        SetLocalCycleState(State.InitEntered);
    }

    void SetLocalCycleState(State state)
    {
        _state = state;
        PushServiceStateChanged?.Invoke();
        LogsService.Verbose($"[_pushServiceState = {state}]");
    }

    /// <summary>One step a frame.</summary>
    void Update(float deltaTimeSec)
    {
        switch (_state)
        {
            case State.InitEntered or State.FirstDelayFinished or State.PreInitRunning or State.PreInitFinished:
                SetLocalCycleState(_state + 1);
                break;
            case State.FirstDelayStarted:
                _secondsLeft = _config.Config.InitDelayMs / 1000f;
                SetLocalCycleState(State.FirstDelayRunning);
                break;
            case State.FirstDelayRunning or State.GoToSettingsWaiting:
                _secondsLeft -= deltaTimeSec;
                if (_secondsLeft <= 0) SetLocalCycleState(_state + 1);
                break;
            case State.PreInitStarted:
                SetLocalCycleState(State.PreInitRunning);
                if (!Api.Initialized) Api.PreInitialize();
                break;
            case State.PermissionRequestStarted or State.PostSettingsCheckStarted:
                SetLocalCycleState(_state + 1);
                TryRequestPermissionAsync().Forget();
                break;
            case State.PermissionRequestCompleted:
                SetLocalCycleState(
                    IsPermissionGranted ? State.PermissionRequestAccepted
                    : IsNotificationDialogEverShown && _initSource == ServiceInitSourceEnum.ManuallyByUser ? State.GoToSettingsStarted
                    : State.DeniedEntered);
                IsNotificationDialogEverShown = true;
                break;
            case State.GoToSettingsStarted:
                _secondsLeft = SettingsWait;
                SetLocalCycleState(State.GoToSettingsWaiting);
                OpenNotificationSettings();
                break;
            case State.PostSettingsCheckCompleted:
                SetLocalCycleState(IsPermissionGranted ? State.PermissionRequestAccepted : State.DeniedEntered);
                break;
            case State.PermissionRequestAccepted:
                SetLocalCycleState(State.PostInitStarted);
                break;
            case State.PostInitStarted:
                Subscribe();
                _startupCancels = CancelAllPendingCoroutine();
                SetLocalCycleState(State.PostInitRunning);
                break;
            case State.PostInitRunning when !_startupCancels!.MoveNext():
                // Not earlier: cancelling the plans of earlier runs would have cancelled those of this run too.
                foreach (int id in _planned.Keys) PassOn(id);
                SetLocalCycleState(State.PostInitFinished);
                break;
            case State.PostInitFinished:
                SetLocalCycleState(State.GrantedRunning);
                Ready();
                break;
            case State.GrantedRunning:
                PassOnNext();
                break;
            case State.DeniedEntered:
                SetLocalCycleState(State.DeniedRunning);
                Api.CancelAllNotifications();
                Cancel();
                break;
        }
    }

    async Task TryRequestPermissionAsync()
    {
        var asking = _state;
        var answer = PushPermissionStatusEnum.Denied;
        try { answer = await Api.RequestNotificationPermissionAsync(); }
        catch (Exception error) { LogsService.Exception("Nobody can be asked for the permission to notify.", error); }
        // Notifications were switched off, or on again, while the question was open.
        if (_state != asking) return;
        _permissionStatus = answer;
        IsNotificationEnabledByUser = IsPermissionGranted;
        SetLocalCycleState(asking + 1);
    }

    void DisablePushNotifications()
    {
        SetLocalCycleState(State.NotInitialized);
        Unsubscribe();
        Api.CancelAllNotifications();
        Cancel();
    }

    void Subscribe()
    {
        Unsubscribe();
        Api.LocalNotificationDelivered += OnDelivered;
        Api.LocalNotificationExpired += OnExpired;
    }

    void Unsubscribe()
    {
        Api.LocalNotificationDelivered -= OnDelivered;
        Api.LocalNotificationExpired -= OnExpired;
    }

    void OnDelivered(PendingPushNotification pending)
    {
        LogsService.Verbose($"[deliveredNotification = {pending}]");
        if (pending.Notification.Id is { } id) _planned.Remove(id);
    }

    void OnExpired(PendingPushNotification pending) => LogsService.Verbose($"[expiredNotification = {pending}]");

    // ---- plans -----------------------------------------------------------------------------

    /// <summary>Nobody is woken at night: what comes too early or too late waits for the next morning.</summary>
    DateTime ClampToDayTime(DateTime time)
    {
        var config = _config.Config;
        var morning = time.Date.AddHours(config.DayHourStart).AddMinutes(time.Minute);
        return time.Hour < config.DayHourStart ? morning : time.Hour > config.DayHourEnd ? morning.AddDays(1) : time;
    }

    void PassOn(int id)
    {
        if (!_changedIds.Contains(id)) _changedIds.Enqueue(id);
    }

    /// <summary>One in each frame: a start plans dozens.</summary>
    void PassOnNext()
    {
        if (!_changedIds.TryDequeue(out int id)) return;
        if (!_planned.TryGetValue(id, out var plan))
        {
            Api.CancelNotification(id);
            return;
        }
        if (plan.RemoveIfAlreadyExists) Api.CancelNotification(id);
        if (Api.CreateNotification() is not { } notification) return;
        (notification.Id, notification.Title, notification.Body, notification.BadgeNumber) = (id, plan.Title, plan.Body, 1);
        if (Api.ScheduleNotification(notification, _deliveryTimes[id]) is null) _planned.Remove(id);
    }
}

/// <summary>Where the service stands on its way from the start to the permission.</summary>
public enum PushNotificationServiceStateEnum
{
    NotInitialized = 0,
    InitEntered = 1,
    FirstDelayStarted = 2,
    FirstDelayRunning = 3,
    FirstDelayFinished = 4,
    PreInitStarted = 5,
    PreInitRunning = 6,
    PreInitFinished = 7,
    PermissionRequestStarted = 8,
    PermissionRequestRunning = 9,
    PermissionRequestCompleted = 10,
    PermissionRequestAccepted = 11,
    GoToSettingsStarted = 12,
    GoToSettingsWaiting = 13,
    PostSettingsCheckStarted = 14,
    PostSettingsCheckRunning = 15,
    PostSettingsCheckCompleted = 16,
    PostInitStarted = 17,
    PostInitRunning = 18,
    PostInitFinished = 19,
    GrantedRunning = 20,
    DeniedEntered = 21,
    DeniedRunning = 22,
}
