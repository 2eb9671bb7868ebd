using Core.Probabilities;
using Core.RandomValues;
using Services.Configuration;

namespace Client.Gameplay.Merge2.Orders;

/// <summary>Brings the orders of the current level.</summary>
public sealed class Merge2OrdersInitializer(IRegs regs, IM2Activity merge2Controller, ILogsService logsService) : InitChainHandler(logsService)
{
    /// <summary>Its orders serve all levels that have none of their own.</summary>
    const int FallbackLevel = 4;

    protected override void OnBind()
    {
        var configs = regs.Need<IProjectConfigService>();
        var orders = new Merge2OrdersController(
            merge2Controller, regs.Config<M2OrdersConfig>(M2ProjectConfigKeyEnum.Economy_M2OrderRewards),
            new IndexedConfigProvider<int, M2OrdersLevelConfig>(configs, M2Utils.M2LevelOrdersConfigNameLayout, FallbackLevel),
            regs.Need<IRandomService>(), regs.Need<IProbabilityService>(), LogsService);
        regs.Bind<IMerge2OrdersController>(orders);
        merge2Controller.OrdersController = orders;
    }

    protected override void LocalChainStepRun(ChainParams args)
    {
        merge2Controller.OrdersController.UpdateActiveOrders();
        Success(args);
    }
}
