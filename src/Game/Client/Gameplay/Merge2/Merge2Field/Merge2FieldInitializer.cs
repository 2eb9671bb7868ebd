using Client.Gameplay.Merge2.Merge2Field.Views;
using Client.Gameplay.Ringroll.Field;
using Services.Configuration;
using Services.Database.DbContext;
using Services.Database.LocalResources;
using Services.Database.PooledTemplates;
using Services.Database.PooledTemplates.Lifecycle;

namespace Client.Gameplay.Merge2.Merge2Field;

/// <summary>Builds the grid below the mode's root.</summary>
public sealed class Merge2FieldInitializer(IRegs regs, IM2Activity merge2Controller, Transform root, ILogsService logsService) : InitChainHandler(logsService)
{
    const string Cell = "Merge2/merge2_cell";

    protected override void OnBind()
    {
        var field = new SceneObject("Merge2FieldRoot").Transform;
        field.SetParent(root);
        var cell = regs.Need<ILocalResourcesService>().Load<Template>(Cell) ?? throw new InvalidOperationException($"There is no template {Cell}.");
        var pool = new ContentCatalogTemplatesPool(
            new(512, 4, ["merge2_views"], nameof(MergeMode.Intersection), new MoveAndScalePoolObjectLifecycle()), regs.Need<IDatabaseService>(), LogsService);
        merge2Controller.FieldController = new M2FieldController(
            field, MakeCellView, new KeyedConfigProxy<M2FieldConfig>(nameof(M2ProjectConfigKeyEnum.M2FieldConfig), regs.Need<IProjectConfigService>()),
            merge2Controller.LevelConfigProvider, pool, regs.Need<IRingrollFieldInfoProvider>(), merge2Controller, LogsService);

        M2CellView MakeCellView()
        {
            var view = cell.Make();
            view.Transform.SetParent(field);
            return view.Get<M2CellView>()!;
        }
    }

    protected override void LocalChainStepRun(ChainParams args)
    {
        merge2Controller.FieldController.UpdateField();
        Success(args);
    }
}
