namespace Core.Events;

/// <summary>Has the main thread run what other threads hand over.</summary>
public interface IEngineThread
{
    /// <summary>Priorities from 1 run before everything else, the highest first.</summary>
    void Enqueue(Action? action, int priority = 0);
}
