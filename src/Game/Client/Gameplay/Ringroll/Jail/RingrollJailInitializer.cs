using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.DiceRolling.DiceCalculations;
using Core.Cameras;
using Core.Coroutines;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Gameplay.Rewards;
using Services.Ads;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Jail;

/// <summary>Comes behind the dice rolling, whose dice decide, and before the board's screen, which asks for the jail.</summary>
public sealed class RingrollJailInitializer(IRegs regs, IRingrollActivity activity, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var configs = regs.Resolve<IProjectConfigService>()!;
        var presenter = new JailPresenter(
            activity, regs.Resolve<IRollInfoProvider>()!, new(configs), regs.Resolve<ICameraService>()!, regs.Resolve<ICoroutineService>()!,
            regs.Resolve<ITooltipsService>()!, regs.Resolve<ILocalizationService>()!, LogsService);
        var service = new JailService(
            new KeyedConfigProxy<JailConfig>(nameof(RingrollProjectConfigKeyEnum.JailViewConfig), configs), presenter,
            new WatchAdJailFreeExitStrategy(regs.Resolve<IAdsService>()), regs.Resolve<IServerService>()!);
        regs.Bind<IJailService>(service);
        regs.Resolve<IRewardsService>()!.RegisterApplier(service);
        regs.Resolve<IGameCommandsService>()!.RegisterExecutor(nameof(GameCommandEnum.GoToJail), service);
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
