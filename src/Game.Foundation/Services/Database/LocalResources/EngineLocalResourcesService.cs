namespace Services.Database.LocalResources;

public sealed class EngineLocalResourcesService : ILocalResourcesService
{
    public Task<T?> LoadAsync<T>(string path) where T : class => Task.FromResult(Load<T>(path));
    public T? Load<T>(string path) where T : class => Resources.Load<T>(path);
    public T[] LoadAll<T>(string path) where T : class => Resources.LoadAll<T>(path);
}
