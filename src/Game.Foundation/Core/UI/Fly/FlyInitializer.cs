using Core.Cameras;
using Core.UI.Animations;
using Services.Configuration;
using Services.Database.DbContext;
using Services.Database.PooledTemplates;
using Services.Debugging.RuntimeDebugs;

namespace Core.UI.Fly;

public sealed class FlyInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    FlyService? _fly;

    protected override void DoInstallStep0()
    {
        var configs = regs.Resolve<IProjectConfigService>()!;
        configs.RegisterDefaultValues(FlyConsts.DEFAULT_CONFIGS);
        var pool = new ContentCatalogTemplatesPool(
            new(1, 1, ["fly_objects"], nameof(MergeMode.Intersection)), regs.Resolve<IDatabaseService>()!, LogsService);
        _fly = new(
            pool,
            new KeyedConfigProxy<FlyConfig>(nameof(FlyProjectConfigKeyEnum.FlyConfig), configs),
            new KeyedConfigProxy<FlySizeConfig>(nameof(FlyProjectConfigKeyEnum.FlySizeConfig), configs),
            regs.Resolve<ICameraService>(), regs.Resolve<IAnimationService>()!, LogsService);
        regs.Bind<IFlyService>(_fly);
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_FlyService(_fly));
    }

    protected override void DoInstallStep1() => _fly!.InitAsync().Forget();
}
