using System.Numerics;

namespace Services.Database.PooledTemplates.Lifecycle;

/// <summary>How an instance lies idle in its pool.</summary>
public interface IPoolObjectLifecycle
{
    /// <summary>When it is given back.</summary>
    void Deactivate(SceneObject instance);

    /// <summary>Each time it is handed out, the first time too.</summary>
    void Activate(SceneObject instance);
}

/// <summary>Moves idle instances out of sight. The caller that gets one has to place it.</summary>
public sealed class DefaultPoolObjectLifecycle : IPoolObjectLifecycle
{
    internal static readonly Vector3 DisabledPosition = 999999 * Vector3.UnitY;

    public void Deactivate(SceneObject instance) => instance.Transform.Position = DisabledPosition;
    public void Activate(SceneObject instance) { }
}

/// <summary>Switches idle instances off.</summary>
public sealed class DisablePoolObjectLifecycle : IPoolObjectLifecycle
{
    public void Deactivate(SceneObject instance) => instance.SetActive(false);
    public void Activate(SceneObject instance) => instance.SetActive(true);
}

/// <summary>Moves idle instances out of sight and shrinks them to nothing. An instance in use has scale one, whatever its template says.</summary>
public sealed class MoveAndScalePoolObjectLifecycle : IPoolObjectLifecycle
{
    public void Deactivate(SceneObject instance)
    {
        instance.Transform.Position = DefaultPoolObjectLifecycle.DisabledPosition;
        instance.Transform.LocalScale = Vector3.Zero;
    }

    public void Activate(SceneObject instance) => instance.Transform.LocalScale = Vector3.One;
}
