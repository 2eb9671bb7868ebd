using Gameplay.Conditions;
using Services.Debugging.RuntimeDebugs;

namespace Services.Profile.Inventory;

public sealed class InventoryIniter(IRegs regs, ServiceInitParams serviceInitArgs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        ProfileComponentRegistry.Register<InventoryProfileComponent>();
        ConditionRegistry.RegisterCondition(nameof(GlobalConditionTypeEnum.InventoryItemCountReached), typeof(InventoryItemCountReachedConditionConfig));
        ConditionRegistry.RegisterCondition(nameof(GlobalConditionTypeEnum.HasOneOfInventoryItems), typeof(HasOneOfInventoryItemConditionConfig));
    }

    protected override void DoInstallStep0()
    {
        var profile = regs.ResolveLazy<IProfileService>();
        var service = new InventoryService(profile, regs.Resolve<IEventBus>()!, serviceInitArgs, LogsService);
        regs.Bind<IInventoryService>(service);
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Inventory(profile, service));
    }
}
