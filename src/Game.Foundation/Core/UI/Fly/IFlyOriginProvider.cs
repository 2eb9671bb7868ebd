using System.Numerics;

namespace Core.UI.Fly;

/// <summary>Tells where the flight of a reward starts, in pixels of the screen.</summary>
public interface IFlyOriginProvider
{
    Vector3 GetStartCoords(RewardApplyFlyParams args);
}

public readonly record struct RewardApplyFlyParams(string RewardId, int Index);

public sealed class DefaultFlyOriginProvider(Func<RewardApplyFlyParams, Vector3> startCoords) : IFlyOriginProvider
{
    public Vector3 GetStartCoords(RewardApplyFlyParams args) => startCoords(args);
}
