namespace Core.Modes;

/// <summary>Fired by every mode root. Scope names are names of <see cref="GameLocationEnum"/>.</summary>
public static class ScopeGameEvents
{
    public sealed class GameControllerScopeChanged(string newScopeName, GameScopeChangeTypeEnum changeType) : GameEvent
    {
        public string NewScopeName { get; } = newScopeName;
        public GameScopeChangeTypeEnum ChangeType { get; } = changeType;
    }

    public sealed class GameControllerVisibilityChanged(string newScopeName, bool isVisible) : GameEvent
    {
        public string NewScopeName { get; } = newScopeName;
        public bool IsVisible { get; } = isVisible;
    }
}
