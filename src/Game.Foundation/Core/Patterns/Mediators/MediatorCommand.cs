namespace Core.Patterns.Mediators;

/// <summary>What a component tells its mediator, such as a click.</summary>
public class MediatorCommand(string commandType)
{
    public MediatorCommand(MediatorCommandType commandType) : this(commandType.ToString()) { }

    public string CommandType => commandType;

    public bool Is(MediatorCommandType type) => string.Equals(commandType, type.ToString(), StringComparison.OrdinalIgnoreCase);
}

public sealed class HoldMediatorCommand(string commandType, float holdDuration) : MediatorCommand(commandType)
{
    /// <summary>Seconds held so far.</summary>
    public float HoldDuration => holdDuration;
}

public sealed class TextChangeMediatorCommand(string commandType, string newText) : MediatorCommand(commandType)
{
    public string NewText => newText;
}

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
