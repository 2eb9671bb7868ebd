using Services.JsonSerialization;

namespace Client.Gameplay;

[JsonByName]
public enum GameplayStateCommandEnum
{
    None = 0,
    SwitchToBuild = 1,
    SwitchToRingroll = 2,
    SwitchToMerge2 = 3,
    SwitchToTower = 4,
    SwitchToLuckyBox = 5,
}
