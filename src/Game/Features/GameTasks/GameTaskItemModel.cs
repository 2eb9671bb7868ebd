using Core.UI.Localization;
using Gameplay.Rewards;

namespace Features.GameTasks;

/// <summary>A task that can be drawn. As long as it is not among those of the cycle, nothing about it changes.</summary>
public sealed class GameTaskItemModel(GameTaskConfig config, TasksGroupModel group, GameTaskWatcher watcher, ILocalizationService localizationService)
    : IDisposable
{
    public event Action? Updated;

    /// <summary>The player has done some of it.</summary>
    public event Action? ChangedByWatcher;

    public GameTaskConfig Config => config;
    public string Id => config.Id;
    public RewardEntity? Reward => config.Reward;
    public GameTaskStateEnum ItemState => group.GetItemState(Id);
    public bool HasRewardToTake => ItemState == GameTaskStateEnum.ReadyToTake;
    public bool IsTaken => ItemState == GameTaskStateEnum.Taken;
    public bool CanBeDone => watcher.CanCount(config.TargetValue);

    public int ReceivedRewardPointsCount
    {
        get => group.GetReceivedRewardPointsCount(Id);
        set => group.SetReceivedRewardPointsCount(Id, value);
    }

    public GameTaskProgressInfo ProgressInfo => new(ReceivedRewardPointsCount, config.TargetValue);
    public string IconName => $"task_{Id.ToLowerInvariant()}";

    public string GetTitleText() => config.GetTitleText(localizationService);
    public string GetRewardInfo() => Reward?.ToBeautyString() ?? "";

    public void Init()
    {
        watcher.WatchValueChanged += OnWatchValueChanged;
        UpdateState();
    }

    public void ChangeProgress(int delta)
    {
        int before = ReceivedRewardPointsCount, after = (int)Math.Clamp((long)before + delta, 0, config.TargetValue);
        if (after != before) ReceivedRewardPointsCount = after;
    }

    public void UpdateState() => group.UpdateItemState(Id);

    public void Update()
    {
        UpdateState();
        Updated?.Invoke();
    }

    public void SetTaken() => group.SetItemTaken(Id, GameTaskStateEnum.Taken);

    public void Dispose() => watcher.Dispose();

    void OnWatchValueChanged(int delta)
    {
        int before = ReceivedRewardPointsCount;
        ChangeProgress(delta);
        if (ReceivedRewardPointsCount == before) return;
        ChangedByWatcher?.Invoke();
        // Updates the mark on the board's button, even if the window has never been opened.
        if (ReceivedRewardPointsCount >= config.TargetValue) group.ScheduleUpdate();
    }
}

public readonly record struct GameTaskProgressInfo(int CurrentValue, int TargetValue)
{
    public float NormalizedProgress => (float)CurrentValue / TargetValue;
}

/// <summary>A prize on the group's bar, by its place in the configuration.</summary>
public sealed class TasksGroupProgressCheckpointModel(int index, TasksGroupModel group)
{
    public int Index => index;

    /// <summary>Where it stands, from 0 to 1.</summary>
    public float NormalizedProgress => group.GetNormalizedProgress(index);

    public GameTaskCheckpointStateEnum CheckpointState => group.GetCheckpointState(index);
    public bool IsTaken => CheckpointState == GameTaskCheckpointStateEnum.taken;

    /// <summary>The cycle has one of this index.</summary>
    public bool IsEnabled => group.GetCheckpointEnabled(index);

    public List<RewardEntity>? Rewards => group.GetCheckpointRewards(index);

    public void Update() => group.UpdateCheckpointState(index);
    public void SetTaken() => group.SetCheckpointState(index, GameTaskCheckpointStateEnum.taken);

    public int GetRewardCount() => FirstReward?.Count ?? 0;
    public string GetRewardIconSpriteId() => FirstReward?.SpriteAssetName ?? "";
    public string GetRewardInfo() => FirstReward?.ToBeautyString() ?? "";

    RewardEntity? FirstReward => Rewards?.FirstOrDefault();
}
