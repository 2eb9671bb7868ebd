using System.Numerics;

namespace Client.Gameplay.RoomBuild.Room.StepPointer;

/// <summary>Shows where the next step will be built.</summary>
public interface IRoomPointer : IAsyncInitializer
{
    void UpdatePointer(Vector3 coords);
    void SetVisible(bool isVisible);
}
