using System.Numerics;
using Client.Gameplay.Ringroll.Field.Slots;
using Core.Cameras;
using Core.UI.Fly;

namespace Client.Gameplay.Ringroll.Roll.Chains.FlyCoords;

/// <summary>Rewards rise from the slot.</summary>
/// <param name="offset">Where from, relative to the slot.</param>
public sealed class SlotFlyOriginProvider(BaseSlotViewModel slot, ICameraService cameraService, Vector3 offset) : IFlyOriginProvider
{
    public Vector3 GetStartCoords(RewardApplyFlyParams args) =>
        cameraService.ActiveCamera!.CameraInst.WorldToScreen((slot.View?.Coords ?? slot.ContainerTransform?.Position ?? default) + offset);
}

/// <summary>Rewards rise from the slot's houses.</summary>
public sealed class RentSlotFlyOriginProvider(RentSlotViewModel slot, ICameraService cameraService) : IFlyOriginProvider
{
    public Vector3 GetStartCoords(RewardApplyFlyParams args) => cameraService.ActiveCamera!.CameraInst.WorldToScreen(
        (slot.View as RentSlotView)?.RentHouses.ThisTransform?.Position ?? slot.ContainerTransform?.Position ?? default);
}
