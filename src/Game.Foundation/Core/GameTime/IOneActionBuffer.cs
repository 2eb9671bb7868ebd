namespace Core.GameTime;

/// <summary>Runs the last action it was given, once, a little later: however often something is asked for, it happens once.</summary>
public interface IOneActionBuffer : IDisposable
{
    void ReplaceAction(Action action);
}
