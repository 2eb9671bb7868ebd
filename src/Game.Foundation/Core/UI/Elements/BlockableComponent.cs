namespace Core.UI.Elements;

/// <summary>Locks a part of the interface: turns a call from the game's logic into events, which the template connects to what it shows.</summary>
public sealed class BlockableComponent : Component
{
    public EngineEvent Blocked { get; } = new();
    public EngineEvent Unblocked { get; } = new();

    public void SetBlocked(bool isBlocked) => (isBlocked ? Blocked : Unblocked).Invoke();
}
