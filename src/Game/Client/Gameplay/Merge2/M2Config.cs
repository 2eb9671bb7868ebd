using Gameplay.Conditions;
using Gameplay.Rewards;
using Services.JsonSerialization;

namespace Client.Gameplay.Merge2;

/// <summary>Configuration keys of the merge board.</summary>
public enum M2ProjectConfigKeyEnum
{
    M2ControlParams = 0,
    M2MoveParams = 1,
    M2RotationParams = 2,
    M2ZoomParams = 3,
    M2Config = 4,
    M2FieldConfig = 5,
    M2UIConfig = 6,
    M2UIInfoButtonAttention = 7,
    Economy_M2Contents = 8,

    /// <summary>One configuration for each of the first levels.</summary>
    Economy_M2OrderLevels = 9,

    Economy_M2OrderRewards = 10,
    Economy_M2Missions = 11,
    Economy_M2MissionRewards = 12,

    /// <summary>One configuration for each of the first levels.</summary>
    Economy_M2FieldLevels = 13,

    Economy_M2DiscoveryReward = 14,
}

/// <summary>The merge board's counters and flags in the profile.</summary>
public enum M2RegistryKeyEnum
{
    M2EnabledBool,
    M2EntersInt,
    M2OrdersDoneInt,
    M2MergesDoneInt,
    M2LevelsDoneInt,
}

public sealed record M2Config
{
    /// <summary>When the dice board's button to the merge board becomes available.</summary>
    [JsonMember("_goToMerge2ButtonVisibilityCondition")]
    public GameConditionConfig? GoToMerge2ButtonVisibilityCondition { get; init; }

    /// <summary>Configurations have it under either name.</summary>
    [JsonMember("goToMerge2ButtonVisibilityCondition")]
    internal GameConditionConfig? OtherName { get => null; init => GoToMerge2ButtonVisibilityCondition = value; }
}

public sealed record M2ContentConfig
{
    /// <summary>By the item's level in its chain.</summary>
    public MultipliedRewardsConfig SellRewards { get; init; } = new();
}
