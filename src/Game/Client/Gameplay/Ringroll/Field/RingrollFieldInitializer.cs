using Client.Gameplay.Ringroll.Chargers;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.InSlotItems;
using Client.Gameplay.Ringroll.RollMultiplier;
using Core.Audio;
using Core.Cameras;
using Core.Input;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Services.Database.DbContext;
using Services.Database.LocalResources;
using Services.Database.PooledTemplates;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Field;

/// <param name="root">The board's root.</param>
public sealed class RingrollFieldInitializer(IRegs regs, IRingrollActivity activity, Transform root, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var resources = regs.Need<ILocalResourcesService>();
        var items = new ContentCatalogTemplatesPool(
            new("merge2_views", "inslot_views") { MergeMode = nameof(MergeMode.Union) }, regs.Need<IDatabaseService>(), LogsService);
        var services = new SlotServices(
            regs.TemplatesPool(LogsService, "ringroll_slot_view"), items,
            regs.Need<IRollMultiplierService>(), regs.Need<ILocalizationService>(), regs.Need<IProfileService>(), regs.Need<IInSlotItemsService>(),
            LogsService);
        var field = new RingrollFieldController(
            regs.Need<IRingrollFieldInfoProvider>(), regs.Need<IRingrollService>(),
            new SlotViewModelFactory(regs, activity, services, regs.TemplatesPool(LogsService, "rent_house_view")), root,
            regs.Need<IAudioService>(), LogsService);
        activity.FieldController = field;

        var view = resources.Load<Template>("RingrollFieldView")!.Make();
        view.Transform.SetParent(root);
        field.ShowAsync(view.Get<RingrollFieldView>()!, resources.Load<Template>("Ringroll/slot")!).Forget();
        // Its input subscription keeps it alive.
        _ = new SlotTooltips(
            activity, field, regs.Need<IInputService>(), regs.Need<ITooltipsService>(), regs.Need<ICameraService>(), regs.Need<ChargerService>());
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
