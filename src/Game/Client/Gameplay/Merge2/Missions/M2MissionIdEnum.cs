using Services.JsonSerialization;

namespace Client.Gameplay.Merge2.Missions;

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
