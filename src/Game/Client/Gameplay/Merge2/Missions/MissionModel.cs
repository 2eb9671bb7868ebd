using Gameplay.Conditions;
using Gameplay.Rewards;
using Services.Profile;

namespace Client.Gameplay.Merge2.Missions;

/// <summary>The mission under way: how far it is, and what it pays.</summary>
public sealed class MissionModel : IDisposable
{
    readonly Merge2MissionConfig _config;
    readonly Func<List<RewardEntity>> _rewards;
    readonly ConditionRuntime _condition;

    /// <param name="config">What to do.</param>
    /// <param name="rewards">What it pays at the player's present progress.</param>
    /// <param name="conditions">Make the goal.</param>
    /// <param name="registry">Holds the counter, and where it stood when the mission began.</param>
    /// <param name="isResumed">The goal continues to count from there instead of from now.</param>
    public MissionModel(
        Merge2MissionConfig config, Func<List<RewardEntity>> rewards, IGameConditionsService conditions, RegistryProfileComponent registry, bool isResumed)
    {
        (_config, _rewards) = (config, rewards);
        string? start = (config.Condition as ProfileRegistryIntDeltaToCurrentReachedConditionConfig)?.StartValueKey;
        int? began = isResumed && start is not null && registry.Ints.TryGetValue(start, out int value) ? value : null;
        _condition = conditions.CreateConditionModel(config.Condition);
        if (began is { } known) registry.SetInt(start!, known);
        _condition.ConditionPassed += OnConditionChanged;
        _condition.Checked += OnConditionChanged;
    }

    public event Action? Updated;

    public float ProgressNormalized => _condition.ProgressNormalized;
    public string ProgressText => _condition.ProgressText;
    public string PrizeSpriteId => _config.PrizeIconSpriteId;
    public string MissionIconSpriteId => M2MissionsUtils.GetGroup(_config.MissionId).ToString();
    public List<RewardEntity> Rewards => _rewards();

    public void Dispose() => _condition.Dispose();

    void OnConditionChanged() => Updated?.Invoke();
}

/// <summary>What a mission counts. The names are those of its pictures.</summary>
public enum M2MissionGroupEnum
{
    None = 0,
    Order = 1,
    Merge = 2,
}

public static class M2MissionsUtils
{
    public static M2MissionGroupEnum GetGroup(M2MissionIdEnum missionId) => missionId switch
    {
        >= M2MissionIdEnum.Orders5 and <= M2MissionIdEnum.Orders50 => M2MissionGroupEnum.Order,
        >= M2MissionIdEnum.Merges10 and <= M2MissionIdEnum.Merges300 => M2MissionGroupEnum.Merge,
        _ => M2MissionGroupEnum.None,
    };
}
