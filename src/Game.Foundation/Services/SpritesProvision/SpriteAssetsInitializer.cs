using Services.Database.DbContext;

namespace Services.SpritesProvision.Init;

public sealed class SpriteAssetsInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var provider = new LocalDatabaseSpriteAssetsProvider(new("common"), regs.Need<IDatabaseService>(), LogsService);
        regs.Bind<ISpriteAssetsService>(new SpriteAssetsService(provider, serviceInitArgs, LogsService));
    }
}
