using Core.UI.Fly;
using Core.UI.Localization;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.Merge2.Missions;

public interface IM2MissionsController
{
    float CurrentMissionProgressNormalized { get; }
    string? PrizeSpriteId { get; }
    string? MissionSpriteId { get; }
    string? ProgressText { get; }
    Merge2MissionStateEnum CurrentState { get; set; }
    string CurrentMissionInfoLocalized { get; }
    string CurrentMissionRewardInfo { get; }
    bool HasAnyMissionReady { get; }

    event Action? CurrentStateChanged;
    event Action? AnythingInMissionChanged;
    event Action? MissionSwitched;

    /// <summary>Pays the current mission out and marks it as done. The callback runs when the rewards have flown from the icon.</summary>
    void ReceiveCurrentMissionRewards(Transform rewardIconTransform, Callback callback);

    /// <summary>Goes on to the next mission, if the current one is done.</summary>
    void TrySwitchMission();
}

public sealed class M2MissionsController : IM2MissionsController
{
    readonly IM2Activity _activity;
    readonly IConfigProxy<Merge2MissionsConfig> _config;
    readonly Func<Merge2MissionConfig, bool, MissionModel> _makeMission;
    readonly IRewardsService _rewardsService;
    readonly ILocalizationService _localization;
    MissionModel? _mission;

    /// <param name="activity">The mode.</param>
    /// <param name="config">The missions.</param>
    /// <param name="makeMission">Its second argument says whether the mission continues from where it was saved.</param>
    /// <param name="rewardsService">Pays.</param>
    /// <param name="localization">Says what the goal is.</param>
    public M2MissionsController(
        IM2Activity activity, IConfigProxy<Merge2MissionsConfig> config, Func<Merge2MissionConfig, bool, MissionModel> makeMission,
        IRewardsService rewardsService, ILocalizationService localization)
    {
        (_activity, _config, _makeMission, _rewardsService, _localization) = (activity, config, makeMission, rewardsService, localization);
        Saved.StateChanged += () => CurrentStateChanged?.Invoke();
        if (_config.Config.GetMissionConfig(Saved.CurrentMissionId) is { } interrupted) Start(interrupted, true);
        // The game may have ended while the rewards flew.
        if (_mission is null || CurrentState == Merge2MissionStateEnum.Done) TrySwitchMission();
    }

    public event Action? CurrentStateChanged;
    public event Action? AnythingInMissionChanged;
    public event Action? MissionSwitched;

    public float CurrentMissionProgressNormalized => _mission?.ProgressNormalized ?? 0;
    public string? PrizeSpriteId => _mission?.PrizeSpriteId;
    public string? MissionSpriteId => _mission?.MissionIconSpriteId;
    public string? ProgressText => _mission?.ProgressText;
    public string CurrentMissionInfoLocalized => _mission is null ? "" : _localization.Get($"M2_MISSION_{Saved.CurrentMissionId}");
    public string CurrentMissionRewardInfo => RewardUtils.AsBeautyStringWithSprites(_mission?.Rewards ?? []);
    public bool HasAnyMissionReady => CurrentMissionProgressNormalized >= 1 && CurrentState != Merge2MissionStateEnum.Done;

    public Merge2MissionStateEnum CurrentState
    {
        get => Saved.State;
        set => Saved.State = value;
    }

    Merge2MissionData Saved => _activity.Merge2ProfileComponent.MissionData;

    public void ReceiveCurrentMissionRewards(Transform rewardIconTransform, Callback callback)
    {
        var chain = new ChainWrapper<InitHandlerParams>();
        if (HasAnyMissionReady)
        {
            // State and payment are in one save: if the game is closed while the rewards fly, nothing is lost or paid twice.
            CurrentState = Merge2MissionStateEnum.Done;
            const string payment = nameof(RewardRequestPointEnum.M2MissionReward);
            var flight = new ApplyRewardFlyParams(new DefaultFlyOriginProvider(_ => rewardIconTransform.Position), _config.Config.RewardFlyDuration);
            chain.AppendLast(_rewardsService.ReceiveAndShow([.. _mission!.Rewards], payment, flight));
            _activity.ProfileService.Save(nameof(SaveProfileLocationEnum.ProfileChanged), payment);
        }
        chain.Run(new(callback));
    }

    public void TrySwitchMission()
    {
        if (_mission is { } done)
        {
            if (CurrentState != Merge2MissionStateEnum.Done) return;
            string rewards = CurrentMissionRewardInfo;
            done.Updated -= OnMissionUpdated;
            done.Dispose();
            _mission = null;
            _activity.EventBusInst.Fire(new M2MissionEvents.M2MissionCompletedEvent(Saved.CurrentMissionId, rewards));
        }
        CurrentState = Merge2MissionStateEnum.None;
        if (NextMission is { } next) Start(next, false);
        AnythingInMissionChanged?.Invoke();
        MissionSwitched?.Invoke();
    }

    /// <summary>After the last one the first comes again.</summary>
    Merge2MissionConfig? NextMission => _config.Config.Missions is { Count: > 0 } missions
        ? missions[(missions.FindIndex(mission => mission.MissionId == Saved.CurrentMissionId) + 1) % missions.Count]
        : null;

    void Start(Merge2MissionConfig mission, bool isResumed)
    {
        Saved.CurrentMissionId = mission.MissionId;
        _mission = _makeMission(mission, isResumed);
        _mission.Updated += OnMissionUpdated;
    }

    void OnMissionUpdated() => AnythingInMissionChanged?.Invoke();
}
