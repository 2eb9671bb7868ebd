using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.RoomBuild.UIs;
using Core.Registry;
using Gameplay.Currencies;
using Services.Profile.Inventory;

namespace Shots;

/// <summary>The board's screen in the middle of a game, with all that it can hold.</summary>
static class HudScene
{
    /// <param name="isRolling">The dice roll by themselves.</param>
    public static void Show(bool isRolling) => GameScene.Run(regs =>
    {
        foreach (var (currency, amount) in new[] { ("gold", 12450), ("key", 4), ("exp", 62) })
            regs.Need<IGameCurrencyService>().ChangeBalance(new(currency, amount, BalanceChangeTypeEnum.Deposit, "shot"));
        regs.Need<IGameCurrencyService>().ChangeBalance(new("dice", 13, BalanceChangeTypeEnum.Withdraw, "shot"));
        foreach (var (item, count) in new[] { ("x2", 3), ("x4", 1), ("shield", 2), ("speedup", 40) })
            regs.Need<IInventoryService>().TryChangeItemCount(item, count, out _, "shot");

        var bar = regs.Need<IRingrollActivity>().ActivityScreenController.View!.NavbarView;
        var build = bar.GoToBuildButton.Get<GoToBuildButtonView>()!;
        build.SetProgressInfo("43%");
        build.SetProgressNormalized(0.43f);
        // A new player does not have it yet.
        bar.MultiplierButton.SceneObject.SetActive(true);
        if (isRolling)
        {
            var rolls = regs.Need<IDiceRollService>();
            rolls.SetRollLocked(true, null);
            rolls.IsRolling = true;
        }
        else bar.SetWaitForLockNormalizedProgress(0.36f);
    }, at: 1);
}
