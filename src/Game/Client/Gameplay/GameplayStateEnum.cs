using Services.JsonSerialization;

namespace Client.Gameplay;

[JsonByName]
public enum GameplayStateEnum
{
    Uninited = 0,
    Init = 1,
    Ringroll = 10,
    RoomBuild = 20,
    Merge2 = 30,
    Tower = 40,
    ScrewSort = 50,
    LuckyBox = 60,
}
