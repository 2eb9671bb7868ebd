using System.Numerics;
using Core.Audio;
using Core.Cameras;
using Core.RandomValues;
using Core.UI.Fly;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Gameplay.Conditions;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Database.PooledTemplates;
using Services.DateTimes;
using Services.Profile;

namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

public sealed class HiddenPrizeService(
    IRegs regs, ITickable ticker, ITemplatesPool views, IConfigProxy<HiddenPrizeRewardConfig> rewardConfig, IConfigProxy<HiddenPrizeTimingsConfig> timings,
    ServiceInitParams serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IHiddenPrizeService, IGameCommandExecutor
{
    const float SearchGlide = 0.3f, OpeningLength = 0.8f, RewardFlight = 1;

    readonly IRoomService _rooms = regs.Need<IRoomService>();
    readonly IProfileService _profile = regs.Need<IProfileService>();
    readonly IEventBus _eventBus = regs.Need<IEventBus>();
    readonly IRandomService _random = regs.Need<IRandomService>();
    readonly EngineEvent _prizeReadyStateChanged = new();
    readonly Dictionary<RoomIdEnum, (HiddenPrizeModel Model, HiddenPrize3DViewModel View)> _prizes = [];
    ConditionRuntime? _isAutoSearchDisabled;
    RoomIdEnum? _tappedRoomId;

    public event Action? PrizeReadyStateChanged
    {
        add => _prizeReadyStateChanged.AddListener(value!);
        remove => _prizeReadyStateChanged.RemoveListener(value!);
    }

    public int TotalCooldownDurationSec => timings.Config.CooldownDurationSec;
    public bool IsThereAnyHiddenPrizeToGet => Prizes.Exists(static prize => prize.IsRewardReadyToGet);
    public bool IsHiddenPrizeInCurrentRoomReadyToGet => CurrentPrize.IsRewardReadyToGet;
    public HiddenPrizeStateEnum CurrentRoomHiddenPrizeState => CurrentPrize.ViewState;

    public HashSet<int> RoomIndexesReadyToGetHiddenPrize =>
        [.. Prizes.Where(static prize => prize.IsRewardReadyToGet).Select(prize => _rooms.GetRoomIndex(prize.RoomId))];

    ITooltipsService Tooltips => field ??= regs.Need<ITooltipsService>();
    ILocalizationService Localization => field ??= regs.Need<ILocalizationService>();
    ICameraService Cameras => field ??= regs.Need<ICameraService>();
    IAudioService Audio => field ??= regs.Need<IAudioService>();
    IRewardsService Rewards => field ??= regs.Need<IRewardsService>();
    IGameConditionsService Conditions => field ??= regs.Need<IGameConditionsService>();
    IDateTimeService Clock => field ??= regs.Need<IDateTimeService>();
    IServerService Server => field ??= regs.Need<IServerService>();
    IGameCommandsService Commands => field ??= regs.Need<IGameCommandsService>();

    RegistryProfileComponent Registry => _profile.GetProfileComponent<RegistryProfileComponent>();
    HiddenPrizeModel CurrentPrize => GetOrCreatePrizeModel(_rooms.CurrentRoomId);

    /// <summary>Of all rooms that the player has seen.</summary>
    List<HiddenPrizeModel> Prizes => [.. _rooms.AllRoomDatas.Keys.ToArray().Select(GetOrCreatePrizeModel)];

    public int GetHiddenRewardTimeElapsedSec(RoomIdEnum roomId) => GetOrCreatePrizeModel(roomId).TimeElapsedSec;
    public void StartHiddenPrizeTimer(RoomIdEnum roomId) => GetOrCreatePrizeModel(roomId).StartCooldownRewardTimer();
    public void SkipPrizeCooldown(RoomIdEnum roomId) => SetHiddenPrizeReadyToGet(roomId);
    public void SetHiddenPrizeReadyToGet(RoomIdEnum roomId) => GetOrCreatePrizeModel(roomId).SetCooldownRewardReadyToGet();
    public void ChangeCurrentRoomSlotIndex(RoomIdEnum roomId, int delta) => GetOrCreatePrizeModel(roomId).ChangeCurrentRoomSlotIndex(delta);

    public void RestartHiddenPrizeTimer(RoomIdEnum roomId)
    {
        LogsService.Info($"Restarting cooldown reward timer for room {roomId}");
        GetOrCreatePrizeModel(roomId).RestartCooldownRewardTimer();
        LogsService.Info($"Cooldown duration: {TotalCooldownDurationSec} sec");
        _eventBus.Fire(new HiddenPrizeEvents.HiddenPrizeTimerRestartedEvent(
            HiddenPrizeUtils.GetPushNotificationId((int)roomId), TotalCooldownDurationSec, roomId.ToString()));
    }

    public void TryToSearchReward()
    {
        _eventBus.Fire(new CommonGameEvents.GameTriggerEvent(GameEventTriggerTypeEnum.HiddenPrizeSearched));
        Tooltips.Tell(Localization.Get("ROOM_PRIZE_SEARCH_INFO", ""), height: 0.35f, duration: 2, size: 3);
        if (Cameras.ActiveCamera is not { } camera) return;
        camera.ChangeZoom(1);
        // A plain glide would end on the way: the room's camera pulls itself back within its bounds in every frame.
        camera.ForceLerpCoordsTo(_isAutoSearchDisabled is { IsPassed: true } ? Vector3.Zero : CurrentPrize.ViewSlotCoords with { Y = 0 }, SearchGlide);
    }

    /// <summary>Doesn't wait until the prize has been opened: the player can leave the room at once.</summary>
    public void ExecuteCommand(CommandExecutionParams args)
    {
        Commands.LetLook(OpeningLength + RewardFlight);
        ReceiveCurrentRewards(new(static _ => { }));
        args.Callback.Done(CommandResult.Success);
    }

    /// <summary>
    /// Gives the rewards and starts the next wait before anything is shown. So a player who closes the game now gets them, and gets them only once.
    /// </summary>
    public void ReceiveCurrentRewards(SingleCallback<CommandResult> callback)
    {
        // The player may have left the room right after tapping its prize.
        var prize = GetOrCreatePrizeModel(_tappedRoomId ?? _rooms.CurrentRoomId);
        _tappedRoomId = null;
        if (!prize.IsRewardReadyToGet && prize.ViewState != HiddenPrizeStateEnum.GetRewardWaiting)
        {
            callback.Done(CommandResult.Fail);
            return;
        }
        var place = prize.ViewSlotCoords;
        var flight = new ApplyRewardFlyParams(
            new DefaultFlyOriginProvider(_ => Cameras.ActiveCamera?.CameraInst.WorldToScreen(place) ?? Vector3.Zero), RewardFlight);
        var chain = new ChainWrapper<CallbackChainParams>();
        chain.AppendLast(new HiddenPrizeOpenChainHandler(_prizes[prize.RoomId].View, OpeningLength, LogsService, Audio));
        foreach (var reward in rewardConfig.Config.GetRewards(_random, _profile.GlobalProgressLevelInt))
        {
            var step = Rewards.GetApplyOneRewardChainHandler(
                new(reward, nameof(RewardRequestPointEnum.RoomHiddenPrize), flight, new(), ApplyRewards: true));
            step.GiveAhead();
            chain.AppendLast(step);
        }
        // Has to come before the next wait starts: until a prize has been collected, that of the first room is always ready.
        Registry.ChangeInt(nameof(RegistryKeyEnum.HiddenPrizeCollected), 1);
        chain.Run(new(callback.ToDefaultCallback(CommandResult.Success, CommandResult.Fail)));
        RestartHiddenPrizeTimer(prize.RoomId);
        _profile.Save(nameof(SaveProfileLocationEnum.ForceSave), nameof(RewardRequestPointEnum.RoomHiddenPrize));
    }

    protected override Task InitAsyncInternal()
    {
        _isAutoSearchDisabled = Conditions.CreateConditionModel(rewardConfig.Config.DisableAutosearchCondition);
        ticker.IntervalTick += delta => Prizes.ForEach(prize => prize.Tick(delta));
        Ready();
        return Task.CompletedTask;
    }

    HiddenPrizeModel GetOrCreatePrizeModel(RoomIdEnum roomId)
    {
        if (!_prizes.TryGetValue(roomId, out var prize))
        {
            var made = new HiddenPrizeModel(roomId, _rooms, Clock, _random, timings);
            prize = (made, new(made, _rooms, views, rewardConfig.Config.PrizeViewAssetName, LogsService));
            made.Updated += OnUpdated;
            made.RewardRequested += RequestCommandToReceiveRewards;
            _prizes.Add(roomId, prize);
        }
        // There is no wait for the very first prize.
        if (Registry.GetInt(nameof(RegistryKeyEnum.HiddenPrizeCollected), 0) < 1 && _rooms.GetRoomIndex(roomId) <= 1) prize.Model.SetCooldownRewardReadyToGet();
        return prize.Model;
    }

    void OnUpdated(RoomIdEnum roomId)
    {
        _prizeReadyStateChanged.Invoke();
        _eventBus.Fire(new CommonGameEvents.GameTriggerEvent(GameEventTriggerTypeEnum.HiddenPrizeReadyStateChanged));
    }

    void RequestCommandToReceiveRewards(RoomIdEnum roomId)
    {
        Registry.ChangeInt(nameof(RegistryKeyEnum.HiddenPrizesFoundInt), 1);
        _tappedRoomId = roomId;
        bool isAccepted = Server.TryRequest(new DefaultServerCommandRequest(
            nameof(GameCommandEnum.GetHiddenPrize), new(AddRule: CommandAddRuleEnum.SkipIfExists), new(_ => LookAgain())));
        if (!isAccepted) LookAgain();
        _eventBus.Fire(new HiddenPrizeEvents.HiddenPrizeTakenEvent(roomId));

        // A prize that could not be taken can be tapped again.
        void LookAgain()
        {
            var prize = _prizes[roomId].Model;
            if (prize.ViewState == HiddenPrizeStateEnum.GetRewardWaiting) prize.Actualize();
        }
    }
}
