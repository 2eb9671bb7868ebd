namespace Services.Navigation;

public static class GameNavigationEvents
{
    public sealed class GameNavigationScopeChangedEvent(
        GameScopeChangeParams scopeChangeParams, GameScopeChangeTypeEnum changeType, GameScopeGroupEnum scopeGroup) : GameEvent
    {
        public GameScopeChangeParams ScopeChangeParams => scopeChangeParams;
        public GameScopeChangeTypeEnum ChangeType => changeType;
        public GameScopeGroupEnum ScopeGroup => scopeGroup;
        public string ChangeInfoString => $"{scopeGroup}_{changeType}";
    }
}
