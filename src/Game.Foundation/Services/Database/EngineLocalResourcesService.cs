namespace Services.Database.LocalResources;

/// <summary>What is built into the program, by path without an ending ("UI/UIRootCanvas").</summary>
public interface ILocalResourcesService
{
    Task<T?> LoadAsync<T>(string path) where T : class;

    /// <summary>Null when there is none of this class at the path.</summary>
    T? Load<T>(string path) where T : class;

    /// <summary>Everything of this class in a folder.</summary>
    T[] LoadAll<T>(string path) where T : class;
}

public sealed class EngineLocalResourcesService : ILocalResourcesService
{
    public Task<T?> LoadAsync<T>(string path) where T : class => Task.FromResult(Load<T>(path));
    public T? Load<T>(string path) where T : class => Resources.Load<T>(path);
    public T[] LoadAll<T>(string path) where T : class => Resources.LoadAll<T>(path);
}
