using Services.JsonSerialization;

namespace Client.Gameplay.Ringroll.Challenges;

[JsonByName]
public enum ChallengeTypeEnum
{
    Tower = 40,
    ScrewSort = 50,
    LuckyBox = 60,
}
