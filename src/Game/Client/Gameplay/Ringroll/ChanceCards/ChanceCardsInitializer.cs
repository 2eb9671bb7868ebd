using Client.Gameplay.Ringroll.Speedups;
using Core.Probabilities;
using Core.UI.Popups;
using Gameplay.Conditions;
using Gameplay.Rewards;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.ChanceCards;

public sealed class ChanceCardsInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var configs = regs.Resolve<IProjectConfigService>()!;
        configs.RegisterDefaultValues(ChanceCardsConsts.DEFAULT_CONFIGS);
        var rewards = regs.Resolve<IRewardsService>()!;
        var service = new ChanceCardsService(
            new KeyedConfigProxy<ChanceCardsConfig>(nameof(ChanceCardConfigKeyEnum.Economy_ChanceCards), configs),
            regs.Resolve<IProbabilityService>()!, regs.Resolve<IPopupsService>()!, rewards, regs.Resolve<ISpeedupService>()!,
            regs.Resolve<IGameConditionsService>()!, LogsService);
        regs.Bind<IChanceCardsService>(service);
        rewards.RegisterApplier(service);
    }
}
