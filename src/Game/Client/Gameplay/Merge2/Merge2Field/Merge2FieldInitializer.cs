using Client.Gameplay.Merge2.Merge2Field.Views;
using Client.Gameplay.Ringroll.Field;
using Services.Database.DbContext;
using Services.Database.LocalResources;
using Services.Database.PooledTemplates;
using Services.Database.PooledTemplates.Lifecycle;

namespace Client.Gameplay.Merge2.Merge2Field;

/// <summary>Builds the grid below the mode's root.</summary>
public sealed class Merge2FieldInitializer(IRegs regs, IM2Activity activity, Transform root, ILogsService logsService) : InitChainHandler(logsService)
{
    const string Cell = "Merge2/merge2_cell";

    protected override void OnBind()
    {
        var field = new SceneObject("Merge2FieldRoot").Transform;
        field.SetParent(root);
        var cell = regs.Need<ILocalResourcesService>().Load<Template>(Cell) ?? throw new InvalidOperationException($"There is no template {Cell}.");
        var pool = new ContentCatalogTemplatesPool(
            new(512, 4, ["merge2_views"], nameof(MergeMode.Intersection), new MoveAndScalePoolObjectLifecycle()), regs.Need<IDatabaseService>(), LogsService);
        activity.FieldController = new M2FieldController(
            field, new(MakeCellView, pool, regs.Need<IRingrollFieldInfoProvider>(), LogsService),
            regs.Config<M2FieldConfig>(M2ProjectConfigKeyEnum.M2FieldConfig), activity);

        M2CellView MakeCellView()
        {
            var view = cell.Make();
            view.Transform.SetParent(field);
            return view.Get<M2CellView>()!;
        }
    }

    protected override void LocalChainStepRun(ChainParams args)
    {
        activity.FieldController.UpdateField();
        Success(args);
    }
}
