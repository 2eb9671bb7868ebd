namespace Core.Startup;

/// <summary>Tells whether a group of handlers has built its services.</summary>
public sealed class InitDependentHandlers(params IInitHandler[]? depHandlers)
{
    public IReadOnlyList<IInitHandler> DepHandlers { get; } = [.. depHandlers ?? []];
    public bool IsAllInited => DepHandlers.All(handler => handler.IsInstalledStep0);
}
