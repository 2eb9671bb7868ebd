using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Jail.Screens;
using Core.Registry;
using Core.UI.Elements;
using Engine;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Profile;

namespace Shots;

/// <summary>The running game behind a landing: in jail, in the air, in front of a card.</summary>
static class LandingScenes
{
    /// <param name="panel">The part of the visit that is to be seen.</param>
    public static void Jail(Func<JailScreenView, UIViewElement> panel) => GameScene.Run(regs =>
    {
        Land(regs, SlotTypeEnum.Jail, RewardActionTypeEnum.GoToJail);
        Tweens.After(1, () =>
        {
            var view = regs.Need<IRingrollActivity>().ActivityScreenController.JailViewModel!.View!;
            if (panel(view) == view.ProgressView) return;
            view.ProgressView.SetVisible(new(false));
            panel(view).SetVisible(new(true));
            if (panel(view) == view.FailView) view.SetBackgroundShadowVisible(true, 0);
        });
    }, 0.8f);

    public static void Catapult() => GameScene.Run(static regs => Land(regs, SlotTypeEnum.Catapult, RewardActionTypeEnum.Catapult), 0.8f);

    public static void Chance() => GameScene.Run(static regs => Land(regs, SlotTypeEnum.Chance, RewardActionTypeEnum.OpenChanceCard), 0.8f);

    static void Land(IRegs regs, SlotTypeEnum slotType, RewardActionTypeEnum action)
    {
        var board = regs.Need<IRingrollActivity>();
        int index = board.FieldController.GetSlotViewModel<BaseSlotViewModel>(slotType)!.SlotIndex;
        regs.Need<IProfileService>().GetProfileComponent<RingrollActorProfileComponent>().SlotIndex = index;
        board.ActorViewController.ActorWorldCoords = board.FieldController.GetSlotViewSurfaceCoords(index);
        regs.Need<IRewardsService>().Receive(new([new CustomActionRewardData(action, 1)], "shot"));
    }
}
