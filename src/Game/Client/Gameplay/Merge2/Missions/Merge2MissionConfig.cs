using Gameplay.Conditions;

namespace Client.Gameplay.Merge2.Missions;

public sealed record Merge2MissionConfig
{
    public M2MissionIdEnum MissionId { get; init; }
    public string PrizeIconSpriteId { get; init; } = "";

    /// <summary>The goal.</summary>
    public GameConditionConfig? Condition { get; init; }

    /// <summary>A collection of the mission rewards.</summary>
    public int RewardGroup { get; init; }
}
