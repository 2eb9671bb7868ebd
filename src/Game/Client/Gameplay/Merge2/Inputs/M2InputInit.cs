using Client.Gameplay.Merge2.CellCommands;
using Client.Gameplay.Merge2.Holding;
using Client.Gameplay.Merge2.Lifecycle;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Merge2.Selection;
using Client.Gameplay.Ringroll.Field;
using Core.Input;
using Core.Utilities;
using Services.Configuration;
using Services.Database.DbContext;
using Services.Database.PooledTemplates;
using Services.Database.PooledTemplates.Lifecycle;

namespace Client.Gameplay.Merge2.Inputs;

/// <summary>Builds the merge board's frame clock, its queue and all that follows the pointer.</summary>
/// <param name="root">Under which the field stands.</param>
public sealed class M2InputInit(IRegs regs, IM2Activity merge2Controller, Transform root, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var engine = regs.Need<IEngineLifecycle>();
        var config = new KeyedConfigProxy<M2FieldConfig>(nameof(M2ProjectConfigKeyEnum.M2FieldConfig), regs.Need<IProjectConfigService>());
        var copies = new M2ContentItemProvider(new ContentCatalogTemplatesPool(
            new(1, 1, ["merge2_views"], nameof(MergeMode.Intersection), new MoveAndScalePoolObjectLifecycle()), regs.Need<IDatabaseService>(), LogsService));
        var plane = PhysicsUtils.GetColliderPlane(
            M2InputService.FieldPlane, regs.Need<IRingrollFieldInfoProvider>().FieldSize with { Y = 0.1f }, root, Layers.Of(M2InputService.FieldPlane));

        var lifecycle = new Merge2Lifecycle(engine, regs.Need<IInputService>());
        var queue = new Merge2CommandsProcessor(lifecycle, LogsService);
        var selector = new Merge2CellSelector(merge2Controller.AudioService, merge2Controller.EventBusInst);
        var input = new M2InputService(lifecycle, selector, merge2Controller, config, plane);
        // The clock keeps it alive.
        _ = new M2Beckoning(lifecycle, merge2Controller);
        queue.CommandBrokenOff += (_, _) => ShowAllItems();

        merge2Controller.Lifecylcle = lifecycle;
        merge2Controller.Input = input;
        merge2Controller.HoldRenderer = new M2HoldItemRenderer(input, config, queue, copies, engine, lifecycle, root);
        merge2Controller.ContentItemViewProvider = copies;
        merge2Controller.ContentItemFlyAnimator = new M2ContentItemFlyAnimator(copies);
        merge2Controller.CommandsProcessor = queue;
        merge2Controller.Selector = selector;
    }

    protected override void LocalChainStepRun(ChainParams args)
    {
        Success(args);
    }

    /// <summary>Whatever a command has left behind, no item stays out of sight.</summary>
    void ShowAllItems()
    {
        merge2Controller.Input.ResetState();
        foreach (var cell in merge2Controller.FieldController.CellsModels) cell.Show();
    }
}
