using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.Ringroll.Screens.Navbar;
using Client.Gameplay.RoomBuild.UIs;
using Core.Registry;
using Engine;
using Features.GameTasks;
using Features.Offers;
using Gameplay.Currencies;
using Services.Attention;
using Services.Profile;
using Services.Profile.Inventory;

namespace Shots;

/// <summary>The board's screen with everything on it that the game can put there.</summary>
static class BoardHudScenes
{
    static readonly string[] Ways = ["go_merge2", "OpenGameTasks"];

    public static void Calm() => GameScene.Run(regs => Fill(regs, isRewardWaiting: false), at: 1);

    public static void RewardWaits() => GameScene.Run(regs => Fill(regs, isRewardWaiting: true), at: 1);

    /// <summary>With numbers as long as they can get.</summary>
    public static void Rich() => GameScene.Run(static regs =>
    {
        Fill(regs, isRewardWaiting: false);
        foreach (var (currency, amount) in new[] { ("gold", 999_000_000), ("key", 99_990), ("dice", 999_000) })
            regs.Need<IGameCurrencyService>().ChangeBalance(new(currency, amount, BalanceChangeTypeEnum.Deposit, "shot"));
        regs.Need<IInventoryService>().TryChangeItemCount("speedup", 99_900, out _, "shot");
    }, at: 1);

    /// <summary>Before the merge board and the tasks are available.</summary>
    public static void Early() => GameScene.Run(static regs =>
    {
        foreach (string way in Ways)
        {
            Find(way).SetActive(true);
            Find(way).Get<NavButtonView>()!.SetAvailable(false);
        }
    }, at: 1);

    /// <summary>Best seen after three or four seconds.</summary>
    public static void Rolling() => GameScene.Run(regs =>
    {
        Fill(regs, isRewardWaiting: false);
        regs.Need<IDiceRollService>().RequestRollDice("shot", new());
    }, at: 1);

    /// <summary>After the button was held.</summary>
    public static void RollingByThemselves() => GameScene.Run(regs =>
    {
        Fill(regs, isRewardWaiting: false);
        var rolls = regs.Need<IDiceRollService>();
        rolls.SetRollLocked(true, null);
        rolls.IsRolling = true;
    }, at: 1);

    public static void SetLevel(IRegs regs, int level, int experience)
    {
        regs.Need<IProfileService>().GetProfileComponent<RegistryProfileComponent>().SetInt(nameof(RegistryKeyEnum.ExpLevelInt), level);
        regs.Need<IGameCurrencyService>().ChangeBalance(new("exp", experience, BalanceChangeTypeEnum.Deposit, "shot"));
    }

    static void Fill(IRegs regs, bool isRewardWaiting)
    {
        foreach (var (currency, amount) in new[] { ("gold", 12250), ("key", 4) })
            regs.Need<IGameCurrencyService>().ChangeBalance(new(currency, amount, BalanceChangeTypeEnum.Deposit, "shot"));
        regs.Need<IGameCurrencyService>().ChangeBalance(new("dice", 13, BalanceChangeTypeEnum.Withdraw, "shot"));
        foreach (var (item, count) in new[] { ("x2", 3), ("shield", 2), ("speedup", 40) })
            regs.Need<IInventoryService>().TryChangeItemCount(item, count, out _, "shot");

        var screen = regs.Need<IRingrollActivity>().ActivityScreenController.View!;
        var build = screen.NavbarView.GoToBuildButton.Get<GoToBuildButtonView>()!;
        build.SetProgressInfo("43%");
        build.SetProgressNormalized(0.43f);
        // A new player does not have it yet.
        screen.NavbarView.MultiplierButton.SceneObject.SetActive(true);
        foreach (string way in Ways)
        {
            Find(way).SetActive(true);
            Find(way).Get<NavButtonView>()!.SetAvailable(true);
        }
        var day = regs.Need<IGameTasksService>().GetGroupModel(GameTaskGroupEnum.Day)!;
        foreach (var task in day.AllTaskItemModels) task.ChangeProgress(task.Config.TargetValue);
        day.ScheduleUpdate();
        Mark("go_build", false);

        SetLevel(regs, 7, isRewardWaiting ? 16 : 9);

        regs.Need<IOffersService>().StartNewOffer(nameof(OfferIdEnum.StarterPack));
        WindowScenes.FillPig(regs, 120);

        static void Mark(string button, bool isMarked) => Find(button).GetInChildren<AttentionMarkViewComponent>(true)!.SetAttentionVisible(isMarked);
    }

    static SceneObject Find(string name) => EngineHost.Current.Scene.Objects.First(thing => thing.Name == name && thing.RectTransform is not null);
}
