using Client.Gameplay.Merge2.CellCommands;
using Client.Gameplay.Merge2.Holding;
using Client.Gameplay.Merge2.Lifecycle;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Merge2.Selection;
using Client.Gameplay.Ringroll.Field;
using Core.Input;
using Core.Utilities;
using Services.Database.DbContext;
using Services.Database.PooledTemplates;
using Services.Database.PooledTemplates.Lifecycle;

namespace Client.Gameplay.Merge2.Inputs;

/// <summary>Builds the merge board's frame clock, its queue and all that follows the pointer.</summary>
/// <param name="root">Under which the field stands.</param>
public sealed class M2InputInit(IRegs regs, IM2Activity activity, Transform root, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var engine = regs.Need<IEngineLifecycle>();
        var config = regs.Config<M2FieldConfig>(M2ProjectConfigKeyEnum.M2FieldConfig);
        var copies = new M2ContentItemProvider(new ContentCatalogTemplatesPool(
            new(1, 1, ["merge2_views"], nameof(MergeMode.Intersection), new MoveAndScalePoolObjectLifecycle()), regs.Need<IDatabaseService>(), LogsService));
        var plane = PhysicsUtils.GetColliderPlane(
            M2InputService.FieldPlane, regs.Need<IRingrollFieldInfoProvider>().FieldSize with { Y = 0.1f }, root, Layers.Of(M2InputService.FieldPlane));

        var lifecycle = new Merge2Lifecycle(engine, regs.Need<IInputService>());
        var queue = new Merge2CommandsProcessor(lifecycle, LogsService);
        var selector = new Merge2CellSelector(activity.AudioService, activity.EventBusInst);
        var input = new M2InputService(lifecycle, selector, activity, config, plane);
        // Its subscriptions to the lifecycle keep it alive.
        _ = new M2Beckoning(lifecycle, activity);
        queue.CommandBrokenOff += (_, _) => ShowAllItems();

        activity.Lifecylcle = lifecycle;
        activity.Input = input;
        activity.HoldRenderer = new M2HoldItemRenderer(input, config, queue, copies, engine, lifecycle, root);
        activity.ContentItemViewProvider = copies;
        activity.ContentItemFlyAnimator = new M2ContentItemFlyAnimator(copies);
        activity.CommandsProcessor = queue;
        activity.Selector = selector;
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);

    /// <summary>A command that broke off may have left items hidden.</summary>
    void ShowAllItems()
    {
        activity.Input.ResetState();
        foreach (var cell in activity.FieldController.CellsModels) cell.Show();
    }
}
