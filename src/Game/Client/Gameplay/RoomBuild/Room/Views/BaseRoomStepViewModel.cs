using System.Numerics;

namespace Client.Gameplay.RoomBuild.Room.Views;

/// <summary>One step of a room on the screen.</summary>
public abstract class BaseRoomStepViewModel
{
    public abstract Vector3 WorldCoordsOfView { get; }

    /// <summary>What the pointer and the camera aim at.</summary>
    public abstract Vector3 AttentionPointCoords { get; }
}
