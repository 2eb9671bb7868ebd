using Core.UI.Localization;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.PushNotifications;

namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

public sealed class HiddenPrizeInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        HiddenPrizeConditions.Register();
        PushSchedulersTypeConverter.Register<HiddenPrizePushSchedulerConfig>(PushSchedulerGroupEnum.HiddenPrize);
    }

    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(HiddenPrizeConsts.DEFAULT_CONFIGS);
        var prizes = new HiddenPrizeService(
            regs, new TickerWithInterval(regs.Need<IEngineLifecycle>()), regs.TemplatesPool(LogsService, "cooldown_prize_view"),
            regs.Config<HiddenPrizeRewardConfig>(HIddenPrizeProjectConfigKeyEnum.Economy_HiddenPrizeRewardConfig),
            regs.Config<HiddenPrizeTimingsConfig>(HIddenPrizeProjectConfigKeyEnum.Economy_HiddenPrizeTimings), serviceInitArgs, LogsService);
        regs.Bind<IHiddenPrizeService>(prizes);
        // The event bus keeps it alive.
        _ = new HiddenPrizeNotificationsScheduler(
            regs.Need<IEventBus>(), regs.ResolveLazy<IPushNotificationsService>(), regs.Need<ILocalizationService>(),
            regs.Config<PushSchedulersConfig>(HIddenPrizeProjectConfigKeyEnum.HiddenPrizePushSchedulersConfig),
            regs.Config<ReturnByPushTapsConfig>(ReturnByPushTapProjectConfigKeyEnum.ReturnByTapsConfig));
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_HiddenPrizes(prizes, regs.Need<IRoomService>()));
        regs.Need<IGameCommandsService>().RegisterExecutor(nameof(GameCommandEnum.GetHiddenPrize), prizes);
    }

    protected override void DoInstallStep1() => regs.Need<IHiddenPrizeService>().InitAsync().Forget();
}

/// <summary>For the room that is shown.</summary>
public sealed class DebugPanelConfigurer_HiddenPrizes(IHiddenPrizeService hiddenPrizeService, IRoomService roomService) : DebugPanelConfigurer
{
    protected override string ROOT => "HiddenPrize/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        Add("ChangeCurrentRoomSlotIndexPlusOne", "ChangeCurrentRoomSlotIndex +1", room => hiddenPrizeService.ChangeCurrentRoomSlotIndex(room, 1));
        Add("ChangeCurrentRoomSlotIndexMinusOne", "ChangeCurrentRoomSlotIndex -1", room => hiddenPrizeService.ChangeCurrentRoomSlotIndex(room, -1));
        Add("StartHiddenPrizeTimer", "StartHiddenPrizeTimer", hiddenPrizeService.StartHiddenPrizeTimer);
        Add("SkipCooldown", "SkipCooldown", hiddenPrizeService.SkipPrizeCooldown);

        void Add(string name, string label, Action<RoomIdEnum> action) =>
            console.AddAction(ROOT, name, () => label, () => action(roomService.CurrentRoomId));
    }
}
