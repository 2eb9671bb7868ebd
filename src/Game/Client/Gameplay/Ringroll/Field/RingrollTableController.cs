using System.Numerics;
using Services.Configuration;
using Services.Database.DbContext;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.Ringroll.Table;

public interface IRingrollTableController
{
    Task InitAsync();
    void SetVisible(bool isVisible);
}

/// <summary>What the board stands on.</summary>
/// <param name="parent">Holds the table. It is hidden instead of the table, so that a table that loads late stays hidden too.</param>
public sealed class RingrollTableController(ITemplatesPool templates, IConfigProxy<RingrollConfig> config, Transform parent) : IRingrollTableController
{
    public async Task InitAsync()
    {
        string name = config.Config.TableViewName;
        var table = await templates.GetInstanceAsync(name) ?? throw new InvalidOperationException($"There is no table \"{name}\".");
        table.Transform.SetParent(parent, keepWorldPlacement: true);
        table.Transform.LocalPosition = Vector3.Zero;
    }

    public void SetVisible(bool isVisible)
    {
        if (parent.Exists()) parent.SceneObject.SetActive(isVisible);
    }
}

/// <summary>The board's start does not wait for its table.</summary>
public sealed class RingrollTableInitChainHandler(IRegs regs, IRingrollActivity activity, IConfigProxy<RingrollConfig> config, ILogsService logsService)
    : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var templates = new ContentCatalogTemplatesPool(
            new(1, 1, ["ringroll_table"], nameof(MergeMode.Intersection)), regs.Need<IDatabaseService>(), LogsService);
        activity.TableController = new RingrollTableController(templates, config, activity.FieldController.View!.TableContainer);
    }

    protected override void LocalChainStepRun(ChainParams args)
    {
        activity.TableController.InitAsync().Forget();
        Success(args);
    }
}
