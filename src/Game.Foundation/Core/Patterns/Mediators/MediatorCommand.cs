namespace Core.Patterns.Mediators;

/// <summary>What the player did to a component.</summary>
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
