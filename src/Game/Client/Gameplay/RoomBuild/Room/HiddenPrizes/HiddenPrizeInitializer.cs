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
        HiddenPrizeConditions.RegisterConfigurations();
        PushSchedulersTypeConverter.Register<HiddenPrizePushSchedulerConfig>(PushSchedulerGroupEnum.HiddenPrize);
    }

    protected override void DoInstallStep0()
    {
        var configs = regs.Resolve<IProjectConfigService>()!;
        configs.RegisterDefaultValues(HiddenPrizeConsts.DEFAULT_CONFIGS);
        var prizes = new HiddenPrizeService(
            regs, new TickerWithInterval(regs.Resolve<IEngineLifecycle>()!), RoomViewModels.CreatePool(regs, LogsService, "cooldown_prize_view"),
            Config<HiddenPrizeRewardConfig>(nameof(HIddenPrizeProjectConfigKeyEnum.Economy_HiddenPrizeRewardConfig)),
            Config<HiddenPrizeTimingsConfig>(nameof(HIddenPrizeProjectConfigKeyEnum.Economy_HiddenPrizeTimings)), serviceInitArgs, LogsService);
        regs.Bind<IHiddenPrizeService>(prizes);
        // The event bus keeps it alive.
        _ = new HiddenPrizeNotificationsScheduler(
            regs.Resolve<IEventBus>()!, regs.ResolveLazy<IPushNotificationsService>(), regs.Resolve<ILocalizationService>()!,
            Config<PushSchedulersConfig>(nameof(HIddenPrizeProjectConfigKeyEnum.HiddenPrizePushSchedulersConfig)),
            Config<ReturnByPushTapsConfig>(nameof(ReturnByPushTapProjectConfigKeyEnum.ReturnByTapsConfig)));
        regs.Resolve<IDebugService>()!.AddDebugPanel(new DebugPanelConfigurer_HiddenPrizes(prizes, regs.Resolve<IRoomService>()!));
        HiddenPrizeConditions.RegisterFactories(regs);
        regs.Resolve<IGameCommandsService>()!.RegisterExecutor(nameof(GameCommandEnum.GetHiddenPrize), prizes);

        KeyedConfigProxy<T> Config<T>(string key) => new(key, configs);
    }

    protected override void DoInstallStep1() => regs.Resolve<IHiddenPrizeService>()!.InitAsync().Forget();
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
