using System.Numerics;

namespace Services.Database.PooledTemplates.Lifecycle;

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
