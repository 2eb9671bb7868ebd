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
using Services.Database.PooledTemplates.Lifecycle;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Field;

/// <param name="root">The board's.</param>
public sealed class RingrollFieldInitializer(IRegs regs, IRingrollActivity activity, Transform root, ILogsService logsService) : InitChainHandler(logsService)
{
    const int MaxPoolSize = 64, StartPoolSize = 2;

    protected override void OnBind()
    {
        var resources = Get<ILocalResourcesService>();
        var services = new SlotServices(
            Pool(MergeMode.Intersection, "ringroll_slot_view"), Pool(MergeMode.Union, "merge2_views", "inslot_views"), Get<IRollMultiplierService>(),
            Get<ILocalizationService>(), Get<IProfileService>(), Get<IInSlotItemsService>(), LogsService);
        var field = new RingrollFieldController(
            Get<IRingrollFieldInfoProvider>(), Get<IRingrollService>(),
            new SlotViewModelFactory(regs, activity, services, Pool(MergeMode.Intersection, "rent_house_view")), root, Get<IAudioService>(), LogsService);
        activity.FieldController = field;

        var view = resources.Load<Template>("RingrollFieldView")!.Make();
        view.Transform.SetParent(root);
        field.ShowAsync(view.Get<RingrollFieldView>()!, resources.Load<Template>("Ringroll/slot")!).Forget();
        // Its input subscription keeps it alive.
        _ = new SlotTooltips(field, Get<IInputService>(), Get<ITooltipsService>(), Get<ICameraService>(), Get<ChargerService>());
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);

    T Get<T>() => regs.Resolve<T>() ?? throw new InvalidOperationException($"The board needs {typeof(T).Name}.");

    ContentCatalogTemplatesPool Pool(MergeMode mergeMode, params string[] labels) =>
        new(new(MaxPoolSize, StartPoolSize, labels, mergeMode.ToString(), new DisablePoolObjectLifecycle()), Get<IDatabaseService>(), LogsService);
}
