using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.RollMultiplier;
using Client.Gameplay.Ringroll.Speedups;
using Core.Audio;
using Core.Cameras;
using Core.UI.Tooltips;
using Gameplay.Rewards.Applying;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Roll;

/// <summary>
/// Takes the boosters that a roll uses up. One of each multiplier that the player had at its start goes in the same save as the rewards that it has
/// multiplied. One of each speed-up, and a shield if it was needed, go when the roll is over.
/// </summary>
public sealed class RollBoosters(
    IRingrollActivity activity, ISpeedupService speedupService, IRollMultiplierService multiplierService, IInventoryService inventoryService,
    IAudioService audioService, ITooltipsService tooltipsService, ICameraService cameraService)
{
    /// <summary>How long the shield is shown, in seconds.</summary>
    public const float TooltipDuration = 1;

    const float TooltipSize = 3;
    const string Shield = nameof(InventoryItemTypeEnum.shield);

    /// <summary>Prepares the use of the boosters. Returns whether a shield protects the player from the slot.</summary>
    public bool TakeInto(DiceRollInfo roll)
    {
        if (speedupService.HasSpeedups) roll.EndCallback += () => speedupService.ConsumeSpeedups(-1);
        if (multiplierService.HasMultiplierItems) roll.Settled += () => multiplierService.ConsumeMultipliers(-1);

        bool isProtected = roll.Rewards is not null && RingrollUtils.IsPunishment(roll.DestinationSlotType) && inventoryService.GetCount(Shield) >= 1;
        if (isProtected) roll.EndCallback += OnPenaltyDefended;
        return isProtected;
    }

    void OnPenaltyDefended()
    {
        inventoryService.TryChangeItemCount(Shield, -1, out _, nameof(RewardRequestPointEnum.PenaltyProtected));
        audioService.PlaySound(AudioConstsClient.PenaltyProtected);
        if (cameraService.ActiveCamera is not { } camera || activity.ActorViewController.ActorContainerView.ThisTransform is not { } actor) return;
        tooltipsService.ShowTooltip(new SpriteOnlyTooltipShowParams(
            Shield + "_animation", TooltipTypeEnum.sprite, camera.CameraInst.WorldToScreen(actor.Position), TooltipSize, TooltipDuration));
    }
}
