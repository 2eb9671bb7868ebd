using Gameplay.Conditions;

namespace Services.Navigation;

public sealed class GameNavigationIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    const string ConditionKind = nameof(GlobalConditionTypeEnum.NavigationCurrentPoint);

    protected override void DoPreInstall() =>
        ConditionRegistry.RegisterCondition(ConditionKind, typeof(GameNavigationCurrentPointConditionConfig));

    protected override void DoInstallStep0()
    {
        var service = new GameNavigationService(regs.Resolve<IEventBus>()!, serviceInitParams, LogsService);
        regs.Bind<IGameNavigationService>(service);
        regs.Resolve<IGameConditionsService>()!.RegisterConditionFactory(
            ConditionKind, new GameNavigationCurrentPointConditionRuntimeFactory(service, LogsService, regs.Resolve<IGameRoot>()!));
    }
}
