using System.Numerics;
using Core.Registry;
using Core.UI.Fly;
using Core.UI.Localization;
using Core.UI.Popups;
using Core.UI.Tooltips;
using Engine;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Gameplay.Rewards.Kinds;

namespace Shots;

/// <summary>What the game tells the player in passing.</summary>
static class FeedbackScenes
{
    const float JustBefore = 1.8f;

    public static void Tooltips() => GameScene.Run(static regs =>
    {
        var tooltips = regs.Need<ITooltipsService>();
        float width = Screen.Width, height = Screen.Height;
        Note(Words.Of(LocalizationConsts.RINGROLL_SLOT_TOOLTIP_CHARGER), 0.5f, 0.75f, 2);
        Note(Words.Of(LocalizationConsts.ROOM_LOCK_VIEW_CLICK_TOOLTIP), 0.5f, 0.62f, 2);
        // At the edge it moves aside.
        Note("Shop", 1, 0.5f, 3);
        tooltips.ShowTooltip(new TextOnlyTooltipShowParams("+120<sprite name=gold>", TooltipTypeEnum.reward, new(width * 0.3f, height * 0.4f, 0), 2.5f, 2));
        tooltips.ShowTooltip(new AnimationOnlyTooltipShowParams(TooltipTypeEnum.charger, new(width * 0.7f, height * 0.35f, 0), 3, 2));
        tooltips.ShowTooltip(new SpriteOnlyTooltipShowParams("shield_animation", TooltipTypeEnum.sprite, new(width * 0.5f, height * 0.2f, 0), 3, 2));

        void Note(string text, float x, float y, float size) =>
            tooltips.ShowTooltip(new TextOnlyTooltipShowParams(text, TooltipTypeEnum.label, new(width * x, height * y, 0), size, 2));
    }, JustBefore);

    /// <summary>The reward popup with so many examples.</summary>
    public static void Rewards(int count)
    {
        RewardEntity[] rewards =
        [
            new BalanceRewardData("gold", 1500), new BalanceRewardData("dice", 40), new BalanceRewardData("key", 3),
            new InventoryRewardData("cherry1", 5), new InventoryRewardData("x2", 10), new InventoryRewardData("shield", 2),
            new InventoryRewardData("speedup", 20), new BalanceRewardData("exp", 12), new InventoryRewardData("x4", 1),
        ];
        GameScene.Run(regs => regs.Need<IRewardsService>().Receive(new(rewards.Take(count), "shot", PopupType: new GettingRewardsPopupId(), SkipDelaySec: 5)));
    }

    public static void Flying() => GameScene.Run(static regs =>
    {
        Give(regs, "gold", 1500, 0.5f);
        Give(regs, "dice", 7, 0.4f);
    }, JustBefore);

    static void Give(IRegs regs, string currency, int amount, float height)
    {
        var place = new Vector3(Screen.Width * 0.5f, Screen.Height * height, 0);
        regs.Need<IRewardsService>().GetApplyOneRewardChainHandler(new(
            new BalanceRewardData(currency, amount), "shot", new(new DefaultFlyOriginProvider(_ => place), 1.2f), new(), ApplyRewards: true))
                .Run(new ApplyRewardsParams());
    }
}
