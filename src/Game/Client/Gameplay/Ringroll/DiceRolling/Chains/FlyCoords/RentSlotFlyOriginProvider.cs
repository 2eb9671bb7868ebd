using System.Numerics;
using Client.Gameplay.Ringroll.Field.Items.Kinds;
using Client.Gameplay.Ringroll.Field.Items.Views;
using Core.Cameras;
using Core.UI.Fly;

namespace Client.Gameplay.Ringroll.DiceRolling.Chains.FlyCoords;

/// <summary>Rewards rise from the slot's houses.</summary>
public sealed class RentSlotFlyOriginProvider(RentSlotViewModel slot, ICameraService cameraService) : IFlyOriginProvider
{
    public Vector3 GetStartCoords(RewardApplyFlyParams args) => cameraService.ActiveCamera!.CameraInst.WorldToScreen(
        (slot.View as RentSlotView)?.RentHouses.ThisTransform?.Position ?? slot.ContainerTransform?.Position ?? default);
}
