using Services.JsonSerialization;

namespace Core.Modes;

[JsonByName]
public enum GameLocationEnum
{
    Tower = 0,
    Build = 1,
    Merge2 = 2,
    Ringroll = 3,
    Gameplay = 4,
    ScrewSort = 5,
    LuckyBox = 6,
}
