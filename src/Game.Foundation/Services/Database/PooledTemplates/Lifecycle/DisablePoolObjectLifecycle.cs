namespace Services.Database.PooledTemplates.Lifecycle;

/// <summary>Switches idle instances off.</summary>
public sealed class DisablePoolObjectLifecycle : IPoolObjectLifecycle
{
    public void Deactivate(SceneObject instance) => instance.SetActive(false);
    public void Activate(SceneObject instance) => instance.SetActive(true);
}
