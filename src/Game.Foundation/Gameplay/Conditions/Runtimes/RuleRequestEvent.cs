namespace Gameplay.Conditions.Runtimes;

/// <summary>One more request of this name, for the conditions that count them.</summary>
public sealed class RuleRequestEvent(string key) : GameEvent
{
    public string Key { get; } = key;
}
