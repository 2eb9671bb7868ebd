using Gameplay.Conditions;
using Services.Configuration;

namespace Gameplay.PlayerInfo;

public sealed class PlayerInfoServiceIniter(IRegs regs, ServiceInitParams initParams, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var configs = regs.Resolve<IProjectConfigService>()!;
        configs.RegisterDefaultValues(new Dictionary<string, object?>
        {
            [nameof(ProjectConfigKeyEnum.PlayerStatusConds)] = new ConditionedValuesConfig<string>(
                nameof(PlayerStatusEnum.Default),
                [
                    new(nameof(PlayerStatusEnum.Default), 1),
                    new(nameof(PlayerStatusEnum.Welcome), 2, WelcomeConsts.WELCOME_CONDITION),
                ]),
        });
        regs.Bind<IPlayerInfoService>(new PlayerInfoService(
            new KeyedConfigProxy<ConditionedValuesConfig<string>>(nameof(ProjectConfigKeyEnum.PlayerStatusConds), configs),
            regs.Resolve<IGameConditionsService>()!, initParams, LogsService));
    }
}
