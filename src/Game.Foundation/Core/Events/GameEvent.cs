namespace Core.Events;

/// <summary>What travels over the event bus. Handlers get exactly the type they subscribed for, not its descendants.</summary>
public abstract class GameEvent;
