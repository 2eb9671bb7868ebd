namespace Core.UI.Popups;

public static class PopupGameEvents
{
    public sealed class PopupOpenedEvent(string popupType) : GameEvent
    {
        public string PopupType { get; } = popupType;
    }

    public sealed class PopupStateChanged(string scopeName, PopupStateChangeEnum changeType) : GameEvent
    {
        /// <summary>The popup's id.</summary>
        public string ScopeName { get; } = scopeName;

        public PopupStateChangeEnum ChangeType { get; } = changeType;
    }
}
