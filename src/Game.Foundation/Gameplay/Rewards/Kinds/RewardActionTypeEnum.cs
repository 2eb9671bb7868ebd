namespace Gameplay.Rewards.Kinds;

/// <summary>What a feature can be asked to do as a reward.</summary>
public enum RewardActionTypeEnum
{
    RemoveAds = 10,
    RollDice = 40,
    GetChanceCard = 50,
    OpenChanceCard = 60,
    UpgradeLocker = 70,
    GoToJail = 90,
    Catapult = 100,
    StartTower = 110,
    StartLuckyBox = 120,
    StartScrewSort = 130,
}
