using Core.Coroutines;
using Core.UI.Fly;
using Core.UI.Tooltips;
using Gameplay.Rewards.Receiving;

namespace Gameplay.Rewards.Applying;

/// <summary>Takes the services when a step is made: the rewards start up before some of them.</summary>
public sealed class ApplyOneRewardChainHandlerFactory(IRegs regs, ILogsService logsService)
{
    public ApplyOneRewardChainHandler Create(ApplyOneRewardChainHandlerParameters args) => new(
        args, regs.Resolve<IRewardsService>()!, regs.Resolve<IFlyService>()!, regs.Resolve<ITooltipsService>()!, regs.Resolve<ICoroutineService>()!,
        logsService);
}
