using System.Numerics;

namespace Core.Cameras.Borders;

/// <summary>No border at all.</summary>
public sealed class CameraBordersStrategyPlaceholder : ICameraBordersStrategy
{
    public Vector3 GetBoundedPosition(Vector3 position) => position;
    public void Dispose() { }
}

/// <summary>Until a mode asks for more, the bounds of its move parameters are enough.</summary>
public sealed class CameraBordersStrategyFactory
{
    public ICameraBordersStrategy Create() => new CameraBordersStrategyPlaceholder();
}
