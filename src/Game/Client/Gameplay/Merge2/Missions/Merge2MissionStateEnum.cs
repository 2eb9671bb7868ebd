using Services.JsonSerialization;

namespace Client.Gameplay.Merge2.Missions;

[JsonByName]
public enum Merge2MissionStateEnum
{
    None = 0,
    InProgress = 2,
    GetReward = 4,
    Done = 9,
}
