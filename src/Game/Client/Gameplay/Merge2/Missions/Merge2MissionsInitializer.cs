using Core.UI.Localization;
using Gameplay.Conditions;
using Gameplay.Rewards;
using Services.Analytics;
using Services.Configuration;

namespace Client.Gameplay.Merge2.Missions;

/// <summary>Goes on with the saved mission, or begins the next one.</summary>
public sealed class Merge2MissionsInitializer(IRegs regs, IM2Activity merge2Controller, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var configs = regs.Resolve<IProjectConfigService>()!;
        var conditions = regs.Resolve<IGameConditionsService>()!;
        var rewards = new KeyedConfigProxy<MultipliedRewardsConfig>(nameof(M2ProjectConfigKeyEnum.Economy_M2MissionRewards), configs);
        merge2Controller.Merge2MissionsController = new M2MissionsController(
            merge2Controller, new KeyedConfigProxy<Merge2MissionsConfig>(nameof(M2ProjectConfigKeyEnum.Economy_M2Missions), configs),
            (mission, isResumed) => new(
                mission, () => rewards.Config.GetRewards(mission.RewardGroup, merge2Controller.GlobalGameProgressLevelIndex), conditions,
                merge2Controller.RegistryProfileComponent, isResumed),
            regs.Resolve<IRewardsService>()!, regs.Resolve<ILocalizationService>()!);
        _ = new M2MissionCompletedAnalyticsPoint(regs.Resolve<IAnalyticsService>()!, merge2Controller.EventBusInst);
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
