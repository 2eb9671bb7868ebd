using Services.Configuration;
using Services.Database.LocalResources;

namespace Client.Gameplay.RoomBuild.Room.Studio;

public sealed class StudioInitializer(IRegs regs, ILogsService logsService, Transform root) : InitChainHandler(logsService)
{
    StudioService? _studio;

    protected override void OnBind()
    {
        var template = regs.Resolve<ILocalResourcesService>()!.Load<Template>("Studio/StudioView");
        var configs = regs.Resolve<IProjectConfigService>()!;
        configs.RegisterDefaultValues(StudioConsts.DEFAULT_CONFIGS);
        _studio = new(
            new KeyedConfigProxy<StudioConfig>(nameof(StudioProjectConfigKeyEnum.StudioConfig), configs), template, regs.Resolve<IRoomService>()!, root,
            LogsService);
        regs.Bind<IStudioService>(_studio);
    }

    protected override void LocalChainStepRun(ChainParams args)
    {
        _studio!.InitAsync().Forget();
        Success(args);
    }
}
