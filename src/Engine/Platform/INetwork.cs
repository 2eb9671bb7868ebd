namespace Engine;

public interface INetwork
{
    /// <summary>Whether there is any way out of this machine. Known beforehand, so it may be read every frame.</summary>
    bool IsReachable { get; }
}
