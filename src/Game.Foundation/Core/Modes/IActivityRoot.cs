namespace Core.Modes;

public interface IActivityRoot
{
    /// <summary>The content of the mode is placed under it.</summary>
    Transform Root { get; }
}
