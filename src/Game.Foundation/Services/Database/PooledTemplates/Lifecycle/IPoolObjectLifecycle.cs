namespace Services.Database.PooledTemplates.Lifecycle;

/// <summary>How an instance lies idle in its pool.</summary>
public interface IPoolObjectLifecycle
{
    /// <summary>When it is given back.</summary>
    void Deactivate(SceneObject instance);

    /// <summary>Each time it is handed out, the first time too.</summary>
    void Activate(SceneObject instance);
}
