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
    event Action? ProgressChanged;

    /// <summary>Pays the current mission out; the rewards fly from the icon.</summary>
    void ReceiveCurrentMissionRewards(Transform rewardIconTransform, Callback callback);

    void TrySwitchMission();
}
