using Gameplay.Conditions;

namespace Services.Profile.Inventory;

public sealed class InventoryIniter(IRegs regs, ServiceInitParams serviceInitArgs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        ProfileComponentRegistry.Register<InventoryProfileComponent>();
        ConditionRegistry.RegisterCondition(nameof(GlobalConditionTypeEnum.InventoryItemCountReached), typeof(InventoryItemCountReachedConditionConfig));
        ConditionRegistry.RegisterCondition(nameof(GlobalConditionTypeEnum.HasOneOfInventoryItems), typeof(HasOneOfInventoryItemConditionConfig));
    }

    protected override void DoInstallStep0() => regs.Bind<IInventoryService>(
        new InventoryService(regs.ResolveLazy<IProfileService>(), regs.Resolve<IEventBus>()!, serviceInitArgs, LogsService));
}
