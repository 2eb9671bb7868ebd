namespace Gameplay.Conditions;

/// <summary>Kinds that know nothing of this game's features. The names are what "conditionType" holds.</summary>
public enum GameConditionTypeEnum
{
    None = 0,
    CallsCounter = 1,
    SessionTime = 2,
    Interval = 3,
    Combined = 4,
    LocalDatabaseBoolTrue = 5,
    RequestsLimitPerSession = 6,
    AnimationChanged = 7,
    EventTrigger = 8,

    /// <summary>There is no such condition: a configuration that names it can't be read.</summary>
    TotalGameTime = 9,
}

/// <summary>Kinds that features add. Some features have an enumeration of their own instead.</summary>
public enum GlobalConditionTypeEnum
{
    None = 0,
    ServiceStateReached = 1,
    PlayerLevelNextLevelReached = 2,
    M2ContentSelected = 3,
    M2LevelReadyToSwitch = 4,
    M2HasNewContentDiscovered = 5,
    M2HasAnythingToDo = 6,
    IAPLastPurchaseTimeReached = 7,
    IsHiddenPrizeReadyToGetCurrentRoom = 8,
    IsThereAnyHiddenPrizeToGet = 9,
    IsHiddenPrizeCurrentStateReached = 10,
    IsHiddenPrizeReadyRelative = 11,
    InventoryItemCountReached = 12,
    BalanceValueReached = 13,
    HasOneOfInventoryItems = 14,
    IsEnoughToSoftPurchase = 15,
    IsWelcomeModeActive = 16,
    SessionNumber = 17,
    ProfileScenarioStepPassed = 18,
    NavigationCurrentPoint = 19,
    AdsStatus = 20,
}
