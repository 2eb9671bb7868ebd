using System.Numerics;

namespace Services.Database.PooledTemplates.Lifecycle;

/// <summary>Moves idle instances out of sight; whoever gets one places it.</summary>
public sealed class DefaultPoolObjectLifecycle : IPoolObjectLifecycle
{
    internal static readonly Vector3 DisabledPosition = 999999 * Vector3.UnitY;

    public void Deactivate(SceneObject instance) => instance.Transform.Position = DisabledPosition;
    public void Activate(SceneObject instance) { }
}
