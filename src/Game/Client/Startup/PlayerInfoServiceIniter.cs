using Gameplay.Conditions;
using Gameplay.Conditions.Segments;
using Services.Configuration;

namespace Gameplay.PlayerInfo;

public sealed class PlayerInfoServiceIniter(IRegs regs, ServiceInitParams initParams, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var configs = regs.Resolve<IProjectConfigService>()!;
        configs.RegisterDefaultValues(PlayerInfoConsts.DEFAULT_CONFIGS);
        regs.Bind<IPlayerInfoService>(new PlayerInfoService(
            new KeyedConfigProxy<ConditionedValuesConfig<string>>(nameof(ProjectConfigKeyEnum.PlayerStatusConds), configs),
            regs.Resolve<IGameConditionsService>()!, initParams, LogsService));
    }
}
