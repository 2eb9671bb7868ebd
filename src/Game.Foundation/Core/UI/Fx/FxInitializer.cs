using Services.Database.DbContext;
using Services.Database.PooledTemplates;

namespace Core.UI.Fx;

public sealed class FxInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var pool = new ContentCatalogTemplatesPool(new(1, 1, ["fx"], nameof(MergeMode.Intersection)), regs.Resolve<IDatabaseService>()!, LogsService);
        regs.Bind<IFxService>(new FxService(pool, serviceInitArgs, LogsService));
    }
}
