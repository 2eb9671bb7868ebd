using Services.Configuration;
using Services.Database.DbContext;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.Ringroll.Table;

/// <summary>The board's start does not wait for its table.</summary>
public sealed class RingrollTableInitChainHandler(IRegs regs, IRingrollActivity activity, IConfigProxy<RingrollConfig> config, ILogsService logsService)
    : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var templates = new ContentCatalogTemplatesPool(
            new(1, 1, ["ringroll_table"], nameof(MergeMode.Intersection)), regs.Resolve<IDatabaseService>()!, LogsService);
        activity.TableController = new RingrollTableController(templates, config, activity.FieldController.View!.TableContainer);
    }

    protected override void LocalChainStepRun(ChainParams args)
    {
        activity.TableController.InitAsync().Forget();
        Success(args);
    }
}
