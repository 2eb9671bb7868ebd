using Services.Database.DbContext;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.RoomBuild.Room.Lights;

public sealed class LightIntializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var pool = new ContentCatalogTemplatesPool(
            new(1, 1, ["light"], nameof(MergeMode.Intersection)), regs.Resolve<IDatabaseService>()!, LogsService);
        regs.Bind<ILightService>(new LightService(pool, LogsService, serviceInitParams));
    }
}
