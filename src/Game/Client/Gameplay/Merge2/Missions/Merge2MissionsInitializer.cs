using Core.UI.Localization;
using Gameplay.Conditions;
using Gameplay.Rewards;

namespace Client.Gameplay.Merge2.Missions;

/// <summary>Goes on with the saved mission, or begins the next one.</summary>
public sealed class Merge2MissionsInitializer(IRegs regs, IM2Activity merge2Controller, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var conditions = regs.Need<IGameConditionsService>();
        var rewards = regs.Config<MultipliedRewardsConfig>(M2ProjectConfigKeyEnum.Economy_M2MissionRewards);
        merge2Controller.Merge2MissionsController = new M2MissionsController(
            merge2Controller, regs.Config<Merge2MissionsConfig>(M2ProjectConfigKeyEnum.Economy_M2Missions),
            (mission, isResumed) => new(
                mission, () => rewards.Config.GetRewards(mission.RewardGroup, merge2Controller.GlobalGameProgressLevelIndex), conditions,
                merge2Controller.RegistryProfileComponent, isResumed),
            regs.Need<IRewardsService>(), regs.Need<ILocalizationService>());
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
