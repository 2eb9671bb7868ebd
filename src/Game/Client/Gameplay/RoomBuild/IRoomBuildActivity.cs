using System.Numerics;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.UIs;
using Core.UI.Screens;

namespace Client.Gameplay.RoomBuild;

/// <summary>The mode in which the player builds the room. The rules are the room service's; this moves the camera, the screen and the rewards.</summary>
public interface IRoomBuildActivity : IActivity, IActivityRoot, IInteractableSetter
{
    void TryPurchaseBuildStep(Callback callback);
    void CompleteRoom(Callback? callback);
    void ReceiveRoomRewards(Callback? callback);
    void FocusCameraOnBuildPoint();
    void ResetCameraToDefaults(Vector3 coords);
    IRoomService RoomService { get; }

    /// <summary>Null before the first initialisation.</summary>
    IRoomBuildActivityScreen? ActivityScreen { get; }
}
