namespace Gameplay.Rewards.Receiving;

/// <summary>Names under which features ask for rewards.</summary>
public enum RewardRequestPointEnum
{
    None = 0,
    TowerReward = 1,
    RoomReward = 2,
    FieldCoverClick = 3,
    ChargerFull = 4,
    RoomBuildStep = 5,
    M2OrderReward = 6,
    M2MissionReward = 7,
    M2AddItemToField = 8,
    RoomHiddenPrize = 9,
    PenaltyProtected = 10,
    MultiplierItemUsed = 11,
    SpeedupItemUsed = 12,
    M2RemoveItemFromField = 13,
    PlayerLevelUp = 14,
    M2SellContent = 15,
    OpenChanceCard = 16,
    DailyBonus = 17,
    GameTasksCheckpoint = 18,
    M2ContentDiscovery = 19,
    LuckyBox = 20,
}
