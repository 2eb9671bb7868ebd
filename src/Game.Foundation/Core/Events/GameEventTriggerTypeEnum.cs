namespace Core.Events;

/// <summary>What conditions can wait for. The event carries the value's name.</summary>
public enum GameEventTriggerTypeEnum
{
    HiddenPrizeReadyStateChanged = 0,
    RoomStepChanged = 1,
    GameBalanceChanged = 2,
    GameplayStateChanged = 3,
    GameTasksUpdated = 4,
    RoomIndexChangeEnded = 5,
    InventoryChanged = 6,
}
