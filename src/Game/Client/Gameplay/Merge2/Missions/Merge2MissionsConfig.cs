using Gameplay.Conditions;
using Services.JsonSerialization;

namespace Client.Gameplay.Merge2.Missions;

public sealed record Merge2MissionsConfig
{
    /// <summary>In the order in which they come.</summary>
    public List<Merge2MissionConfig> Missions { get; init; } = [];

    /// <summary>Seconds.</summary>
    public float RewardFlyDuration { get; init; }

    public Merge2MissionConfig? GetMissionConfig(M2MissionIdEnum missionId) => Missions.Find(mission => mission.MissionId == missionId);
}

public sealed record Merge2MissionConfig
{
    public M2MissionIdEnum MissionId { get; init; }
    public string PrizeIconSpriteId { get; init; } = "";

    /// <summary>The goal.</summary>
    public GameConditionConfig? Condition { get; init; }

    /// <summary>Which entry of the mission rewards it pays.</summary>
    public int RewardGroup { get; init; }
}

[JsonByName]
public enum M2MissionIdEnum
{
    None = 0,
    Orders5 = 1,
    Orders10 = 2,
    Orders20 = 3,
    Orders30 = 4,
    Orders40 = 5,
    Orders50 = 6,
    Merges10 = 7,
    Merges50 = 8,
    Merges100 = 9,
    Merges200 = 10,
    Merges300 = 11,
}
