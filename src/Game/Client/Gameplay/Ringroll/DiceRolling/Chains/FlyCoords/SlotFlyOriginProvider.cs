using System.Numerics;
using Client.Gameplay.Ringroll.Field.Items;
using Core.Cameras;
using Core.UI.Fly;

namespace Client.Gameplay.Ringroll.DiceRolling.Chains.FlyCoords;

/// <summary>Rewards rise from above the slot.</summary>
public sealed class SlotFlyOriginProvider(BaseSlotViewModel slot, IRingrollActivity activity, ICameraService cameraService, Vector3 offset) : IFlyOriginProvider
{
    public Vector3 GetStartCoords(RewardApplyFlyParams args)
    {
        var place = activity.Root.ToWorldPoint(activity.FieldController.GetSlotViewSurfaceCoords(slot.SlotIndex));
        return cameraService.ActiveCamera!.CameraInst.WorldToScreen(place + offset);
    }
}
