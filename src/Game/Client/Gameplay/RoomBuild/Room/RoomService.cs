using System.Diagnostics.CodeAnalysis;
using Client.Gameplay.RoomBuild.Room.Data;
using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.RoomBuild.Room.Profile;
using Client.Gameplay.RoomBuild.Room.StepPointer;
using Client.Gameplay.RoomBuild.Room.Switching;
using Client.Gameplay.RoomBuild.Room.Views;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;
using Gameplay.Rewards;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.RoomBuild.Room;

/// <summary>The rules of building rooms. The data is in <see cref="RoomRecords"/>, and <see cref="RoomStepBuilder"/> buys the steps.</summary>
public sealed class RoomService : Service, IRoomService, IGameCommandExecutor
{
    /// <summary>Seconds for which the player can look at a finished room before the story goes on.</summary>
    public const float FinishedRoom = 4;

    /// <summary>The same after a single step.</summary>
    const float BuiltStep = 3;

    readonly RoomRecords _rooms;
    readonly RoomStepPrices _prices;
    readonly RoomViewModels _views;
    readonly RoomSwitcher _switcher;
    readonly RoomStepBuilder _builder;
    readonly IConfigProxy<RewardsByIntId> _roomRewards;
    readonly IRegs _regs;
    readonly IEventBus _eventBus;
    readonly IServerService _serverService;
    readonly EngineEvent _anythingChanged = new();
    readonly EngineEvent<RoomStateChangeInfo> _roomStateChanged = new();
    readonly EngineEvent<RoomStepChangeInfo> _roomStepChanged = new();

    public RoomService(
        RoomRecords rooms, RoomStepPrices prices, RoomViewModels views, RoomSwitcher switcher, IConfigProxy<RewardsByIntId> roomRewards, IRegs regs,
        ServiceInitParams? serviceInitParams, ILogsService logsService) : base(serviceInitParams, logsService)
    {
        (_rooms, _prices, _views, _switcher, _roomRewards, _regs) = (rooms, prices, views, switcher, roomRewards, regs);
        (_eventBus, _serverService) = (regs.Need<IEventBus>(), regs.Need<IServerService>());
        _builder = new(this, rooms, prices, regs);
        rooms.Saved.DataComponentChanged += (_, _) => _anythingChanged.Invoke();
    }

    public event Action? AnythingChanged { add => _anythingChanged.AddListener(value!); remove => _anythingChanged.RemoveListener(value!); }

    public event Action<RoomStateChangeInfo>? RoomStateChanged
    {
        add => _roomStateChanged.AddListener(value!);
        remove => _roomStateChanged.RemoveListener(value!);
    }

    public event Action<RoomStepChangeInfo>? RoomStepChanged
    {
        add => _roomStepChanged.AddListener(value!);
        remove => _roomStepChanged.RemoveListener(value!);
    }

    public event Action<RoomChangeParams>? RoomIndexChangeStarted
    {
        add => _switcher.Started.AddListener(value!);
        remove => _switcher.Started.RemoveListener(value!);
    }

    public event Action? RoomIndexChangePrevRoomDisposed
    {
        add => _switcher.PrevRoomDisposed.AddListener(value!);
        remove => _switcher.PrevRoomDisposed.RemoveListener(value!);
    }

    public event Action<RoomIdEnum>? RoomIndexChangeNextRoomViewCreated
    {
        add => _switcher.NextRoomViewCreated.AddListener(value!);
        remove => _switcher.NextRoomViewCreated.RemoveListener(value!);
    }

    public event Action<RoomChangeParams>? RoomIndexChangeEnded
    {
        add => _switcher.Ended.AddListener(value!);
        remove => _switcher.Ended.RemoveListener(value!);
    }

    // ---- the rooms -------------------------------------------------------------------------

    // The hub's root. It is read before the modes bind theirs.
    public IActivityRoot ActivityRoot => field ??= _regs.Need<IActivityRoot>();

    public RoomIdEnum CurrentRoomId => _rooms.CurrentId;
    public RoomConfig? CurrentRoomConfig => _rooms.CurrentConfig;
    public RoomData CurrentRoomData => _rooms.Current;
    public RoomStateEnum CurrentRoomState => _rooms.Current.RoomState;
    public int CurrentRoomIndex => _rooms.GetIndex(CurrentRoomId);
    public int CurrentRoomMaxBuildStep => CurrentRoomConfig?.MaxBuildStep ?? 0;
    public int SelectedRoomBuildStep => _rooms.Current.BuildStep;
    public RoomIdEnum LatestRoomId => _rooms.LatestId;
    public int LatestRoomIndex => _rooms.GetIndex(LatestRoomId);
    public int MaxAvailableRoomIndex => _rooms.Saved.MaxAvailableRoomIndex;
    public RoomIdEnum MaxAvailableRoomId => GetRoomIdByIndex(MaxAvailableRoomIndex);
    public IReadOnlyDictionary<RoomIdEnum, RoomData> AllRoomDatas => _rooms.Saved.Rooms;
    public bool IsLastRoom => !_rooms.TryGetNext(CurrentRoomId, 1, out _);

    public bool IsNewRoomWaitingToStart =>
        CurrentRoomId == LatestRoomId && CurrentRoomState == RoomStateEnum.Done && _rooms.TryGetNext(CurrentRoomId, 1, out var next)
        && GetRoomConfig(next) is not null;

    public string CurrentRoomLevelNameLocalized => Localization.Get($"ROOM_NAME_{CurrentRoomId.ToString().ToUpperInvariant()}");

    ILocalizationService Localization => field ??= _regs.Need<ILocalizationService>();
    IGameCurrencyService Currencies => field ??= _regs.Need<IGameCurrencyService>();
    IGameCommandsService Commands => field ??= _regs.Need<IGameCommandsService>();
    ITooltipsService Tooltips => field ??= _regs.Need<ITooltipsService>();
    IProfileService Profile => field ??= _regs.Need<IProfileService>();

    public RoomConfig? GetRoomConfig(RoomIdEnum roomId) => _rooms.GetConfig(roomId);
    public RoomData GetRoomDataById(RoomIdEnum roomId) => _rooms.Get(roomId);
    public int GetRoomIndex(RoomIdEnum roomId) => _rooms.GetIndex(roomId);
    public RoomIdEnum GetRoomIdByIndex(int roomIndex) => _rooms.GetIdByIndex(roomIndex);
    public int GetRoomBuildStep(RoomIdEnum roomId) => _rooms.Get(roomId).BuildStep;
    public RoomStateEnum GetRoomState(RoomIdEnum roomId) => _rooms.Get(roomId).RoomState;
    public bool IsRoomDone(RoomIdEnum roomId) => GetRoomState(roomId) == RoomStateEnum.Done;

    public RewardEntity[] GetRoomRewards(RoomIdEnum roomId) =>
        GetRoomConfig(roomId) is null ? [] : _roomRewards.Config?.Rewards.GetValueOrDefault(GetRoomIndex(roomId)) ?? [];

    // ---- steps -----------------------------------------------------------------------------

    public RoomStepTypeEnum CurrentRoomStepType => GetStepType(SelectedRoomBuildStep);
    public RoomStepTypeEnum NextStepType => GetStepType(SelectedRoomBuildStep + 1);
    public int BuildStepsLeft => _rooms.BuildStepsLeft;
    public bool IsNextBuildStepAvailable => IsIdle && SelectedRoomBuildStep < CurrentRoomMaxBuildStep;
    public bool IsEnoughToPurchaseNextBuildStep => _prices.IsEnough(_prices.DescribeNext(""));

    public bool IsEnoughToBuildAnyStep(int roomIndex) => !IsRoomDone(GetRoomIdByIndex(roomIndex)) && IsEnoughToPurchaseNextBuildStep;

    public Price? GetRoomBuildStepPrice(RoomIdEnum roomId, int buildStep) => _prices.GetPrice(_prices.Describe(roomId, buildStep, ""));
    public Price? GetCurrentRoomNextStepPrice() => _prices.GetPrice(_prices.DescribeNext(""));
    public PurchaseRequestDescription? GetCurrentRoomNextBuildStepPurchaseDescription(string runPoint) => _prices.DescribeNext(runPoint);

    public IPurchaseStrategy? GetCurrentRoomNextStepPurchaseStrategy(string runPoint) =>
        _prices.DescribeNext(runPoint) is { } next ? Currencies.GetPurchaseStrategy(next, runPoint) : null;

    public bool IsAllBlocksUnblocked => _prices.IsAllBlocksUnblocked;
    public bool IsThereAnyActiveBlock => !IsAllBlocksUnblocked;
    public int KeysCountNeedToUnblockNextRoomBlock => _prices.MissingKeys;
    public bool IsEnoughToUnblockNextRoomBlock() => _prices.IsEnoughToUnblockNext;

    public void RequestPurchaseNextBuildStep(PurchaseCallback callback) => _builder.Request(callback);
    public void BuildRoomStep(Callback callback) => _builder.Build(callback);

    public bool TryChangeRoomStep(int delta)
    {
        if (!IsIdle) return false;
        // Makes the record of a room that has none.
        _ = _rooms.Current;
        int step = _rooms.Saved.CurrentRoomStep += delta;
        _anythingChanged.Invoke();
        _rooms.ChangeCounter(RegistryKeyEnum.BuildStepsDoneInt);
        var change = new RoomStepChangeInfo(CurrentRoomId, step, delta);
        Commands.LetLook(BuiltStep);
        _roomStepChanged.Invoke(change);
        _eventBus.Fire(new RoomEvents.RoomStepChangedEvent(change));
        _eventBus.Fire(new CommonGameEvents.GameTriggerEvent(GameEventTriggerTypeEnum.RoomStepChanged));
        UpdateRoomState();
        return true;
    }

    RoomStepTypeEnum GetStepType(int step) => CurrentRoomConfig?.GetStepConfig(step)?.StepType ?? RoomStepTypeEnum.NONE;

    // ---- states ----------------------------------------------------------------------------

    public void UpdateRoomState()
    {
        _views.UpdatePointer();
        var state = CurrentRoomState switch
        {
            RoomStateEnum.None => RoomStateEnum.Start,
            RoomStateEnum.Done => RoomStateEnum.Done,
            _ => _rooms.IsCurrentComplete ? RoomStateEnum.GetRewards : RoomStateEnum.InProgress,
        };
        if (state == RoomStateEnum.GetRewards) _rooms.ChangeCounter(RegistryKeyEnum.RoomsDoneInt);
        TryChangeCurrentRoomStateWithEventRise(state);
    }

    public void SetCurrentRoomStateInternal(RoomStateEnum roomState)
    {
        var room = _rooms.Current;
        bool isBegun = room.RoomState == RoomStateEnum.Start && roomState != RoomStateEnum.Start;
        room.RoomState = roomState;
        if (isBegun) _eventBus.Fire(new CommonGameEvents.LevelStartedEvent(CurrentRoomIndex, CurrentRoomId.ToString()));
    }

    public void TryChangeCurrentRoomStateWithEventRise(RoomStateEnum newRoomState)
    {
        var oldRoomState = CurrentRoomState;
        if (oldRoomState == newRoomState) return;
        SetCurrentRoomStateInternal(newRoomState);
        _roomStateChanged.Invoke(new(CurrentRoomId, oldRoomState, newRoomState));
    }

    public void TryCompleteRoom(Action? callback)
    {
        _eventBus.Fire(new CommonGameEvents.LevelEndedEvent(CurrentRoomIndex, CurrentRoomId.ToString()));
        _serverService.TryRequest(new DefaultServerCommandRequest(
            nameof(GameCommandEnum.CompleteRoom), new(AddRule: CommandAddRuleEnum.SkipIfExists), new(_ => callback?.Invoke())));
    }

    public void ExitBuildRoomMode() => _serverService.SwitchMode(GameplayStateCommandEnum.SwitchToRingroll);

    public void ExecuteCommand(CommandExecutionParams args)
    {
        switch (args.CommandName)
        {
            case nameof(GameCommandEnum.TryBuildRoomStep):
                _builder.Purchase(args.Callback);
                break;
            // The check of the state makes sure that the rewards are given only once.
            case nameof(GameCommandEnum.CompleteRoom) when CurrentRoomState == RoomStateEnum.GetRewards && _builder.Activity is { } activity:
                activity.ReceiveRoomRewards(null);
                activity.CompleteRoom(null);
                Commands.LetLook(FinishedRoom);
                args.Callback.Done(CommandResult.Success);
                break;
            default:
                args.Callback.Done(CommandResult.Fail);
                break;
        }
    }

    // ---- from room to room -----------------------------------------------------------------

    public bool IsIdle => _switcher.IsIdle;

    /// <summary>Only queues the change to the room, which may still be running when the task has ended.</summary>
    public async Task StartAsync()
    {
        _views.Container.SetParent(ActivityRoot.Root);
        await RoomPointer.InitAsync();
        ChangeRoom(new(-1, CurrentRoomIndex, RoomIdEnum.none, CurrentRoomId), null);
    }

    public bool TryChangeRoomIndex(int delta, Action? callback)
    {
        if (!IsIdle) return false;
        var (previousIndex, previousId) = (CurrentRoomIndex, CurrentRoomId);
        if (!_rooms.TryGetNext(previousId, delta, out var next))
        {
            LogsService.Verbose($"[nextRoomId not found for {previousId} with delta {delta}]");
            Tooltips.Tell(Localization.Get("ROOM_NEXT_NOT_AVAILABLE_YET", ""), height: 0.22f, duration: 1.5f);
            return false;
        }
        if (GetRoomConfig(next) is null) return false;
        if (next == previousId)
        {
            LogsService.Verbose($"[nextRoomId already equals to the active one {next}]");
            return false;
        }

        _rooms.CurrentId = next;
        var change = new RoomChangeParams(previousIndex, CurrentRoomIndex, previousId, next);
        ChangeRoom(change, callback);
        _eventBus.Fire(new RoomEvents.RoomIndexChangedEvent(change));
        Profile.Save(nameof(SaveProfileLocationEnum.ForceSave), "RoomIndexChanged");
        return true;
    }

    void ChangeRoom(RoomChangeParams change, Action? callback) => _switcher.ChangeRoom(change, () =>
    {
        UpdateRoomState();
        callback?.Invoke();
    });

    // ---- on the screen ---------------------------------------------------------------------

    public IRoomPointer RoomPointer => _views.Pointer;
    public IReadOnlyList<Transform>? CurrentRoomSlots => GetRoomViewModel(CurrentRoomId)?.SlotTransforms;
    public int CurrentRoomSlotsCount => CurrentRoomSlots?.Count ?? 0;

    public void DoOnBuildModeActive(bool isBuildModeActive) => RoomPointer.SetVisible(isBuildModeActive && !_rooms.IsCurrentComplete);

    public RoomViewModel? GetRoomViewModel(RoomIdEnum roomId) => _views.Get(roomId, this);

    public bool TryGetRoomStepViewModel(RoomIdEnum roomId, int stepIndex, [NotNullWhen(true)] out BaseRoomStepViewModel? stepViewModel) =>
        (stepViewModel = _views.FindStep(roomId, stepIndex)) is not null;

    public int GetClosestStepIndexByType(RoomIdEnum roomId, RoomStepTypeEnum stepType) => GetRoomViewModel(roomId)?.GetClosestStepIndex(stepType) ?? -1;

    public BaseRoomStepViewModel? GetMaxRoomClosestStepViewModelIndexByType(RoomStepTypeEnum stepType) =>
        GetRoomViewModel(MaxAvailableRoomId)?.GetFirstAvailableItemViewModel(stepType);

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}
