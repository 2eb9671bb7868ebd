namespace Client.Gameplay.Merge2.Missions;

public sealed record Merge2MissionsConfig
{
    /// <summary>In the order in which they come.</summary>
    public List<Merge2MissionConfig> Missions { get; init; } = [];

    /// <summary>Seconds.</summary>
    public float RewardFlyDuration { get; init; }

    public Merge2MissionConfig? GetMissionConfig(M2MissionIdEnum missionId) => Missions.Find(mission => mission.MissionId == missionId);
}
