using Client.Gameplay.Ringroll.Configuration;
using Core.Coroutines;
using Core.RandomValues;
using Services.Configuration;
using Services.Database.DbContext;
using Services.Database.LocalResources;
using Services.Database.PooledTemplates;
using Services.Database.PooledTemplates.Lifecycle;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Dices;

/// <param name="root">The board's.</param>
public sealed class RingrollDiceInitializer(IRegs regs, IRingrollActivity activity, Transform root, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var config = new KeyedConfigProxy<DiceViewConfig>(nameof(RingrollProjectConfigKeyEnum.DiceView), regs.Resolve<IProjectConfigService>()!);
        var figures = new ContentCatalogTemplatesPool(
            new(10, 2, ["dice"], nameof(MergeMode.Intersection), new DisablePoolObjectLifecycle()), regs.Resolve<IDatabaseService>()!, LogsService);
        var container = new SceneObject("DiceContainer").Transform;
        container.SetParent(root);
        container.LocalPosition = config.Config.ContainerCoords;
        activity.DicesController = new(
            config, regs.Resolve<IProfileService>()!, figures, container, regs.Resolve<ILocalResourcesService>()!.Load<Template>("Ringroll/DiceAnimator")!,
            regs.Resolve<IRandomService>()!, regs.Resolve<ICoroutineService>()!);
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
