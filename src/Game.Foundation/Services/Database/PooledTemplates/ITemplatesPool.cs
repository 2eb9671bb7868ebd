namespace Services.Database.PooledTemplates;

/// <summary>Hands out instances of templates by name and takes them back for later.</summary>
public interface ITemplatesPool
{
    /// <summary>
    /// An instance that is the caller's until it is given back, or null when no template of the pool's labels has the name.
    /// It keeps the parent, the place and the state that its last user left, and must keep its name.
    /// </summary>
    Task<SceneObject?> GetInstanceAsync(string? templateName);

    void ReturnInstanceToPool(SceneObject? instance);
}
