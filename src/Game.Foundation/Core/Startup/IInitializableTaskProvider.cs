namespace Core.Startup;

/// <summary>One part of an asynchronous initialisation.</summary>
public interface IInitializableTaskProvider
{
    /// <summary>The lowest goes first.</summary>
    int Priority { get; }

    Task GetInitializationTask();
}
