using Client.Gameplay.Merge2.Missions;

namespace Client.Gameplay.Merge2.UIs;

/// <summary>None and the "Entered" steps have the numbers of the saved <see cref="Merge2MissionStateEnum"/>.</summary>
public enum Merge2MissionPanelStateEnum
{
    None = 0,
    InProgressEntered = 2,
    InProgressWaiting = 3,
    GetRewardEntered = 4,
    GetRewardWaiting = 5,
    GetRewardClicked = 6,
    GetRewardReceiving = 7,
    DoneEntered = 9,
    DoneWaiting = 10,
}

/// <summary>Shows the current mission, pays it out and goes on to the next one, step by step with the merge board's frames.</summary>
public sealed class Merge2MissionPanelViewModel
{
    readonly IM2Activity _activity;
    Merge2MissionPanelStateEnum _state;
    bool _isDirty;

    public Merge2MissionPanelViewModel(IM2Activity activity)
    {
        _activity = activity;
        Missions.AnythingInMissionChanged += () => _isDirty = true;
        Missions.MissionSwitched += SyncState;
        // The prize may have grown with the player's progress.
        activity.Entered += () => _isDirty = true;
        SyncState();
        activity.Lifecylcle.RenderTick += Update;
    }

    public event Action? Updated;
    public event Action? ProgressStarted;

    public Merge2MissionPanelView? View { get; set; }
    public string? PrizeSpriteId => Missions.PrizeSpriteId;
    public string? MissionSpriteId => Missions.MissionSpriteId;
    public string? ProgressText => Missions.ProgressText;
    public float ProgressNormalized => Missions.CurrentMissionProgressNormalized;

    /// <summary>The goal is reached, and nobody has taken the prize yet.</summary>
    public bool IsRewardButtonVisible => IsReached && _state < Merge2MissionPanelStateEnum.GetRewardClicked;

    public string MissionInfo => Missions.CurrentMissionInfoLocalized;
    public string RewardInfo => Missions.CurrentMissionRewardInfo;

    bool IsReached => ProgressNormalized >= 1;
    IM2MissionsController Missions => _activity.Merge2MissionsController;

    /// <summary>Does nothing unless the goal is reached and its reward waits.</summary>
    public void TryGetMissionRewards()
    {
        if (_state == Merge2MissionPanelStateEnum.GetRewardWaiting) Enter(Merge2MissionPanelStateEnum.GetRewardClicked);
    }

    public void SyncState()
    {
        var saved = (Merge2MissionPanelStateEnum)Missions.CurrentState;
        Enter(Enum.IsDefined(saved) ? saved : Merge2MissionPanelStateEnum.None);
        Actualize();
    }

    public void Actualize()
    {
        if (!IsReached) Enter(Merge2MissionPanelStateEnum.InProgressEntered);
        else if (_state is Merge2MissionPanelStateEnum.DoneEntered or Merge2MissionPanelStateEnum.DoneWaiting) Missions.TrySwitchMission();
        else Enter(Merge2MissionPanelStateEnum.GetRewardEntered);
    }

    void Enter(Merge2MissionPanelStateEnum state) => (_state, _isDirty) = (state, true);

    void Update(float delta)
    {
        switch (_state)
        {
            case Merge2MissionPanelStateEnum.InProgressEntered:
                Missions.CurrentState = Merge2MissionStateEnum.InProgress;
                ProgressStarted?.Invoke();
                Enter(Merge2MissionPanelStateEnum.InProgressWaiting);
                break;
            case Merge2MissionPanelStateEnum.InProgressWaiting when IsReached:
                Enter(Merge2MissionPanelStateEnum.GetRewardEntered);
                break;
            case Merge2MissionPanelStateEnum.GetRewardEntered:
                Missions.CurrentState = Merge2MissionStateEnum.GetReward;
                Enter(Merge2MissionPanelStateEnum.GetRewardWaiting);
                break;
            case Merge2MissionPanelStateEnum.GetRewardClicked:
                Enter(Merge2MissionPanelStateEnum.GetRewardReceiving);
                Missions.ReceiveCurrentMissionRewards(
                    View!.RewardFlyOriginTransform,
                    new(() => Enter(Merge2MissionPanelStateEnum.DoneEntered), _ => Enter(Merge2MissionPanelStateEnum.DoneEntered)));
                break;
            case Merge2MissionPanelStateEnum.DoneEntered:
                Enter(Merge2MissionPanelStateEnum.DoneWaiting);
                Missions.CurrentState = Merge2MissionStateEnum.Done;
                Actualize();
                break;
        }
        if (!_isDirty) return;
        _isDirty = false;
        Updated?.Invoke();
    }
}
