using System.Numerics;

namespace Client.Gameplay.Ringroll.Actor;

public interface IActorViewCoordsProvider
{
    Vector3 ActorWorldCoords { get; set; }

    /// <summary>What the camera and the dice aim at.</summary>
    Vector3 ActorCoordsZeroY { get; }
}
