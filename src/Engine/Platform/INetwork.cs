namespace Engine;

public interface INetwork
{
    /// <summary>Whether this machine has a connection at all. The value is cached, so it may be read in every frame.</summary>
    bool IsReachable { get; }
}
