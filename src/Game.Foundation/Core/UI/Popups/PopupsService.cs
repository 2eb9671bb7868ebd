using Services.Commands;
using Services.Commands.Server;

namespace Core.UI.Popups;

/// <summary>Opens popups by id. For what has to happen after a popup, use the after-hide action of its open parameters.</summary>
public interface IPopupsService
{
    event Action<PopupOpenInfo>? PopupOpened;

    /// <summary>The first prepared popup that has finished appearing and was not closed yet.</summary>
    PopupContainerViewModel? VisiblePopupOrNull { get; }

    /// <summary>Allows these popups to be opened.</summary>
    void RegisterPopupTypes(IReadOnlyCollection<IPopupId>? popupTypes);

    /// <summary>Shows a popup in front of all others as soon as it is prepared.</summary>
    void ShowPopup(IPopupId popupId, PopupOpenParams? openParams, string? uid = null);

    void GetOrPrepare(IPopupId popupId, PopupPrepareCallback? callback, string? uid = null);

    /// <summary>Queues a popup. It holds its command lane until it is hidden.</summary>
    GameCommand ScheduleOpenCommand(
        IPopupId popupId, PopupOpenParams openParams, CommandRunParams runParams, SingleCallback<CommandResult>? callback = null, string? uid = null);

    /// <summary>Makes the command that shows a popup, without queueing it.</summary>
    GameCommand GetPopupOpenCommand(
        IPopupId popupId, PopupOpenParams openParams, CommandRunParams runParams, SingleCallback<CommandResult>? callback = null, string? uid = null);

    DefaultServerCommandRequest OpenPopupByServerRequest(
        IPopupId popupId, PopupOpenParams openParams, CommandRunParams runParams, SingleCallback<CommandResult>? callback = null, string? uid = null);
}

/// <summary>Owns every popup. Each is prepared once, when it is first asked for, and kept.</summary>
public sealed class PopupsService : Service, IPopupsService, IGameCommandExecutor
{
    /// <summary>Seconds between a window and the next one that opens by itself.</summary>
    const float SecondsToRest = 1.5f;

    readonly HashSet<string> _allowedTypes = [];

    // For each popup that is being prepared, the callbacks that wait for it.
    readonly Dictionary<string, List<PopupPrepareCallback>> _preparations = [];

    readonly IPopupsRegistry _popupsRegistry;
    readonly IPopupsRootKeeper _popupsRootKeeper;
    readonly PopupContainerFactory _popupContainerFactory;
    readonly IGameCommandsService _gameCommandsService;
    readonly IServerService _serverService;
    double _restedAt;

    public PopupsService(
        IPopupsRegistry popupsRegistry, IPopupsRootKeeper popupsRootKeeper, PopupContainerFactory popupContainerFactory,
        IGameCommandsService gameCommandsService, IServerService serverService, ServiceInitParams? serviceInitParams, ILogsService logsService)
        : base(serviceInitParams, logsService)
    {
        (_popupsRegistry, _popupsRootKeeper, _popupContainerFactory) = (popupsRegistry, popupsRootKeeper, popupContainerFactory);
        (_gameCommandsService, _serverService) = (gameCommandsService, serverService);
        gameCommandsService.WaitWhile(() => IsAnyOpen || IsAnyOnItsWay);
        RegisterPopupTypes([new ForceUpdatePopupId(), new NoInternetPopupId(), new GettingRewardsPopupId(), new CutscenePopupId(), new DialogPopupId()]);
    }

    public event Action<PopupOpenInfo>? PopupOpened;

    public PopupContainerViewModel? VisiblePopupOrNull =>
        _popupsRegistry.AllRegisteredPopups.Values.FirstOrDefault(static popup => popup.PopupState == PopupStateEnum.AppearAnimationCompleted);

    public void RegisterPopupTypes(IReadOnlyCollection<IPopupId>? popupTypes)
    {
        if (popupTypes is not { Count: > 0 })
        {
            LogsService.Warning("Attempted to register null or empty popupTypes collection");
            return;
        }
        int added = popupTypes.Count(id => _allowedTypes.Add(id.PopupId));
        LogsService.Info($"Registered {added} new popup types. Total: {_allowedTypes.Count}");
    }

    /// <summary>
    /// To be called when a popup closes, so that no other one opens by itself right after it. After a dialog or a cutscene the story may go on at
    /// once: only popups with a <see cref="CommandRunParams.CanComeNow"/> wait.
    /// </summary>
    public void LetRest(string popupType)
    {
        _restedAt = EngineTime.Now + SecondsToRest;
        if (popupType != new DialogPopupId().PopupId && popupType != new CutscenePopupId().PopupId) _gameCommandsService.LetLook(SecondsToRest);
    }

    bool IsAnyOpen => _popupsRegistry.AllRegisteredPopups.Values.Any(static popup => popup.ViewModel is { IsActive: true });

    /// <summary>A caller waits for a popup that is still being prepared.</summary>
    bool IsAnyOnItsWay => _preparations.Values.Any(static waiting => waiting.Count > 0);

    // ---- showing ---------------------------------------------------------------------------

    /// <summary>If the popup can't be shown, its after-hide actions run all the same: others may be waiting for its end.</summary>
    public void ShowPopup(IPopupId popupId, PopupOpenParams? openParams, string? uid = null) => ShowPopup(popupId, openParams, uid, null);

    public GameCommand ScheduleOpenCommand(
        IPopupId popupId, PopupOpenParams openParams, CommandRunParams runParams, SingleCallback<CommandResult>? callback = null, string? uid = null)
    {
        runParams = PrepareUnasked(popupId, runParams, uid);
        var command = GetPopupOpenCommand(popupId, openParams, runParams, callback, uid);
        _gameCommandsService.TryQueueCommand(command);
        return command;
    }

    public GameCommand GetPopupOpenCommand(
        IPopupId popupId, PopupOpenParams openParams, CommandRunParams runParams, SingleCallback<CommandResult>? callback = null, string? uid = null) =>
        new ShowPopupGameCommand(_gameCommandsService, popupId.PopupId, openParams, uid, LogsService, callback, runParams);

    public DefaultServerCommandRequest OpenPopupByServerRequest(
        IPopupId popupId, PopupOpenParams openParams, CommandRunParams runParams, SingleCallback<CommandResult>? callback = null, string? uid = null)
    {
        runParams = PrepareUnasked(popupId, runParams, uid);
        var request = new DefaultServerCommandRequest(nameof(GameCommandEnum.ShowPopup), runParams, callback, new Dictionary<string, object?>
        {
            [nameof(CommandParamEnum.PopupTypeString)] = popupId.PopupId,
            [nameof(CommandParamEnum.PopupOpenParamsObject)] = openParams,
            [nameof(CommandParamEnum.PopupUidString)] = uid,
        });
        _serverService.TryRequest(request);
        return request;
    }

    /// <summary>The after-hide actions of the popup end the command. The callback is only used to report that the popup can't be shown.</summary>
    public void ExecuteCommand(CommandExecutionParams args)
    {
        if (args is PopupOpenExecutionParams popup)
            ShowPopup(new PopupIdWrapper(popup.PopupType), popup.OpenParams, popup.Uid, () => args.Callback.Done(CommandResult.Fail));
        else
            args.Callback.Done(CommandResult.Fail);
    }

    void ShowPopup(IPopupId popupId, PopupOpenParams? openParams, string? uid, Action? refused) =>
        GetOrPrepare(popupId, new(container => Show(container, openParams, refused), _ => Refuse(openParams, refused)), uid);

    /// <summary>Prepares the popup now, so that it appears at once when its turn comes. Otherwise the player could open another meanwhile.</summary>
    CommandRunParams PrepareUnasked(IPopupId popupId, CommandRunParams runParams, string? uid)
    {
        // While the game starts, some popups are requested before they are registered.
        if (runParams.IsUnasked && _allowedTypes.Contains(popupId.PopupId)) GetOrPrepare(popupId, null, uid);
        return runParams.CanComeNow is { } canComeNow ? runParams with { CanComeNow = () => EngineTime.Now >= _restedAt && canComeNow() } : runParams;
    }

    void Show(PopupContainerViewModel container, PopupOpenParams? openParams, Action? refused)
    {
        try
        {
            container.View!.SetParent(_popupsRootKeeper.GetPopupsRoot(openParams is { IsAboveAll: true }));
            container.ViewModel!.Show(openParams);
        }
        catch (Exception error)
        {
            LogsService.Exception($"The popup {container.PopupType} failed to open.", error);
            refused?.Invoke();
            container.ViewModel!.Hide();
            return;
        }
        PopupOpened?.Invoke(new(container.PopupType, openParams, container));
    }

    static void Refuse(PopupOpenParams? openParams, Action? refused)
    {
        refused?.Invoke();
        openParams?.AfterHide();
    }

    // ---- preparing -------------------------------------------------------------------------

    public void GetOrPrepare(IPopupId popupId, PopupPrepareCallback? callback, string? uid = null)
    {
        LogsService.Verbose($"[popupType = {popupId}]");
        string popupType = popupId.PopupId;
        if (!_allowedTypes.Contains(popupType))
        {
            LogsService.Error($"Popup type {popupId} is not allowed");
            callback?.Error(new CommonFailArgs(FailReasonEnum.NotRegistered, $"Popup type {popupId} is not registered"));
        }
        else if (_preparations.TryGetValue(popupType, out var waiting))
        {
            if (callback is not null) waiting.Add(callback);
        }
        else if (_popupsRegistry.TryGetPopupByType(popupType, out var container) && container.View?.ThisSceneObject is not null)
        {
            callback?.Success(container);
        }
        else
        {
            _preparations[popupType] = callback is null ? [] : [callback];
            PrepareAsync(popupType, uid).Forget();
        }
    }

    async Task PrepareAsync(string popupType, string? uid)
    {
        LogsService.Info($"[popupType = {popupType}]");
        PopupContainerViewModel? container = null;
        try
        {
            container = _popupContainerFactory.Create(new(uid, popupType, _popupsRootKeeper.GetPopupsRoot()));
            _popupsRegistry.RegisterPopup(popupType, container);
            await container.InitAsync();
        }
        catch (Exception error)
        {
            LogsService.Exception($"The popup {popupType} can't be prepared.", error);
            _popupsRegistry.ForgetPopup(popupType);
            container?.View?.ThisSceneObject?.Destroy();
            container = null;
        }

        _preparations.Remove(popupType, out var callbacks);
        foreach (var callback in callbacks!)
            try
            {
                if (container is not null) callback.Success(container);
                else callback.Error(new CommonFailArgs(FailReasonEnum.LoadFailed, popupType));
            }
            catch (Exception error)
            {
                LogsService.Exception($"Whoever asked for the popup {popupType} failed on it.", error);
            }
    }

    protected override Task InitAsyncInternal()
    {
        LogsService.Info("[InitAsync]");
        Ready();
        return Task.CompletedTask;
    }
}

public readonly record struct PopupOpenInfo(string PopupType, PopupOpenParams? OpenParams, PopupContainerViewModel PopupViewModel);

public sealed class PopupPrepareCallback(Action<PopupContainerViewModel>? success, Action<FailArgs>? error = null)
    : Callback<PopupContainerViewModel>(success, error);
