using System.Numerics;
using Services.JsonSerialization;

namespace Core.Cameras;

[JsonByName]
public enum FocusCameraTargetIdEnum
{
    None = 0,
    Actor = 1,
    ActiveRoomStepBlock = 2,
}

public interface ICoordsByIdProvider
{
    /// <param name="targetId">Name of a <see cref="FocusCameraTargetIdEnum"/> value; the world's origin for an unknown one.</param>
    Vector3 GetTargetCoords(string? targetId);
}
