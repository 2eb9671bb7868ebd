namespace Core.UI.Preloader;

public static class PreloaderGameEvents
{
    /// <summary>The game can be seen: the loading picture may go.</summary>
    public sealed class PreloaderHideEvent : GameEvent;
}
