using Client.Gameplay;
using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Chargers;
using Client.Gameplay.Ringroll.InSlotItems;
using Client.Gameplay.Ringroll.Profile;
using Client.Gameplay.Ringroll.Rent;
using Core.Registry;
using Engine;
using Services.Profile;

namespace Shots;

/// <summary>The board of a player who has been at it for a while.</summary>
static class SlotScene
{
    /// <summary>Houses of every level, items, and chargers that want one charge more.</summary>
    public static void Build() => GameScene.Run(static regs =>
    {
        var board = regs.Need<IProfileService>().GetProfileComponent<RingrollProfileComponent>();
        var rents = regs.Need<IRentService>();
        int[] levels = [3, 3, 0, 3, 0, 0, 2, 0, 3, 0, 1, 2, 0, 3, 0, 1, 0, 0, 2, 0, 3, 2, 0, 1, 0, 0, 3, 0, 1, 0, 3, 3, 0, 3, 0, 2, 0, 1, 3];
        for (int i = 0; i < levels.Length; i++)
            if (levels[i] > 0) rents.TryIncreaseRentLevel(i + 1, levels[i]);
        foreach (var (slot, item) in new[]
        {
            (11, InSlotItemTypeEnum.Candy1), (17, InSlotItemTypeEnum.Cookie1), (24, InSlotItemTypeEnum.Key), (29, InSlotItemTypeEnum.Cherry1),
            (30, InSlotItemTypeEnum.Candy1), (36, InSlotItemTypeEnum.Cherry1), (37, InSlotItemTypeEnum.Key), (3, InSlotItemTypeEnum.Cookie1),
        }) board.ReplaceInSlotItem(slot, item.ToString(), 1);
        regs.Need<ChargerService>().AddSlotIndex(8, 1);
        regs.Need<ChargerService>().AddSlotIndex(8, 1);
        Tweens.After(0.2f, static () => RingrollActivity.Instance.AllSlotsWithInslot.ForEach(static slot => slot.ActualizeInnerSlotItem(withAnimation: true)));
    }, at: 1);

    /// <summary>The cover while its rings open.</summary>
    public static void Cover() => GameScene.Run(
        static _ => GameplayActivity.Instance.FieldCoverControllerInst!.SetVisible(false, isInstant: false), at: 2.1f);

    /// <summary>The charger's sign stands over the token, and the first items are on their way.</summary>
    public static void Payout() => GameScene.Run(static regs =>
    {
        var charger = regs.Need<ChargerService>();
        for (int i = 0; i < charger.MaxChargeValue; i++) charger.AddSlotIndex(8, 2);
        charger.CheckChargerCompleted();
    }, at: 0.8f);
}
