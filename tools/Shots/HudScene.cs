using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Screens;
using Client.Gameplay.Ringroll.Statuses;
using Client.Gameplay.Ringroll.Statuses.Presentation.StatusPanel;
using Client.Gameplay.RoomBuild.UIs;
using Content.Ringroll.Screens;
using Core.Patterns.Mediators;
using Core.Registry;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Core.UI.Visibility;
using Engine;
using Gameplay.Currencies;
using Services.Configuration;
using Services.Profile.Inventory;

namespace Shots;

/// <summary>The board's screen in the middle of a game.</summary>
static class HudScene
{
    /// <param name="isRolling">The dice roll by themselves.</param>
    public static void Show(bool isRolling) => GameScene.Run(regs =>
    {
        regs.Resolve<IProjectConfigService>()!.RegisterDefaultValues(RingrollConsts.DEFAULT_CONFIGS);
        foreach (var (currency, amount) in new[] { ("gold", 12450), ("key", 4), ("exp", 62) })
            regs.Resolve<IGameCurrencyService>()!.ChangeBalance(new(currency, amount, BalanceChangeTypeEnum.Deposit, "shot"));
        foreach (var (item, count) in new[] { ("x2", 3), ("x4", 1), ("shield", 2), ("speedup", 40) })
            regs.Resolve<IInventoryService>()!.TryChangeItemCount(item, count, out _, "shot");

        var screen = Canvas.Make("screen").Holding(BoardScreen.Build()).Find("board screen")!.Get<RingrollActivityScreenView>()!;
        screen.JailView.VisibilityComponent.SetVisible(new(new VisibilityParams(false)));
        screen.CatapultScreenView.VisibilityComponent.SetVisible(new(new VisibilityParams(false)));
        screen.ExperienceView.ViewModel.SetVisible(new(true));
        var bar = screen.NavbarView;
        var build = bar.GoToBuildButton.Get<GoToBuildButtonView>()!;
        build.SetProgressInfo("43%");
        build.SetProgressNormalized(0.43f);
        bar.GoToBuildButtonAttention.SetAttentionVisible(true);
        bar.MultiplierText.SetText("x3");
        bar.RechargeText.SetText("4:05");
        (isRolling ? bar.HoldTextView : bar.UnHoldTextView).SetVisible(new(new VisibilityParams(false)));
        bar.RollButton.SetLocked(isRolling);
        bar.RollButton.SetPressed(isRolling);
        bar.SetBlocked(isRolling);
        if (!isRolling) bar.SetWaitForLockNormalizedProgress(0.36f);
        ShowBoosters(screen, regs);
    });

    static void ShowBoosters(RingrollActivityScreenView screen, IRegs regs) => new StatusPanelViewModel(
        regs.Resolve<IStatusesService>()!,
        new KeyedConfigProxy<StatusPanelConfig>(nameof(RingrollProjectConfigKeyEnum.StatusPanelConfig), regs.Resolve<IProjectConfigService>()!),
        screen.StatusPanelView, regs.Resolve<ILocalizationService>()!, regs.Resolve<ITooltipsService>()!, regs.Resolve<IInventoryService>()!).Init(new Nobody());

    sealed class Nobody : IMediator
    {
        public void Notify(IMediatorComponent component, MediatorCommand data, MediatorComponentId? componentId) { }
    }
}
