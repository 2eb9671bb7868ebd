using Client.Gameplay.Ringroll.Configuration;
using Core.Probabilities;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Challenges;

public sealed class ChallengeServiceIniter(IRegs regs, ServiceInitParams initParams, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<IChallengeService>(new ChallengeService(
        regs.Resolve<IProbabilityService>()!,
        new KeyedConfigProxy<ChallengeConfig>(nameof(RingrollProjectConfigKeyEnum.ChallengeConfig), regs.Resolve<IProjectConfigService>()!),
        initParams, LogsService));
}
