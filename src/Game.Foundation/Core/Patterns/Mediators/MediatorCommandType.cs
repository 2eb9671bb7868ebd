namespace Core.Patterns.Mediators;

public enum MediatorCommandType
{
    ButtonClicked = 0,
    ButtonDown = 1,
    ButtonHold = 2,
    ButtonUp = 3,
    TextChanged = 4,
    GetReward = 5,
    Hide = 6,
    Show = 7,
    Skip = 8,
    ActionFailed = 9,
    ActionSuccess = 10,
    PurchaseSuccess = 11,
    PurchaseFailed = 12,
    TaskPointRewardClicked = 13,
    TaskItemRewardClicked = 14,
    TaskItemUpdatedByWatcher = 15,
    OpenSettingsWindowClicked = 16,
}
