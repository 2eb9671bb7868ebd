namespace Client.Gameplay.Ringroll.Challenges;

public enum ChallengeTypeEnum
{
    Tower = 40,
    ScrewSort = 50,
    LuckyBox = 60,
}
