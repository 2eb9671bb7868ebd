namespace Services.Profile;

/// <summary>Names of counters and flags that several features share. Others may use keys of their own.</summary>
public enum RegistryKeyEnum
{
    None = 0,
    UserActionsCount = 2,
    ExpLevelInt = 4,
    TowerPrecisionMaxFloat = 5,
    RollMaxMultiplierDeltaInt = 10,
    DiceRechargeMaxIndexInt = 11,
    TowerHeightLevelInt = 12,
    BoardFullCyclesDoneInt = 20,
    RRRollsDoneInt = 21,
    TowerEntersInt = 52,
    BuildEntersInt = 53,
    BuildStepsDoneInt = 54,
    RoomsDoneInt = 55,
    HiddenPrizesFoundInt = 56,
    IsWelcomeModeEnd = 57,
    PlayerLevelViewEnabledBool = 60,
    LuckyBoxEntersInt = 61,
    HiddenPrizeCollected = 62,
}
