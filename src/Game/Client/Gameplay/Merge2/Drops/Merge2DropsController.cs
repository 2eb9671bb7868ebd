using Client.Gameplay.Merge2.CellCommands;
using Services.Profile.Inventory;

namespace Client.Gameplay.Merge2.Drops;

/// <summary>The stock: items in the inventory that wait for a place on the field.</summary>
public interface IMerge2DropsController : IInitializable
{
    bool HasAnyDropReady { get; }

    /// <summary>By item id.</summary>
    Dictionary<string, DropViewModel> ActiveDropViewModels { get; }

    Dictionary<M2ContentEnum, int> AvailableDropTypes { get; }

    void TryChangeDropCount(string dropsItemId, int delta, out InventoryDataChangeResult changeInfo, string requestPoint);
    void SetActive(bool isActive);
    bool IsEnough(string dropItemId, int price);
    void ActualizeDropsPanel();
}

public sealed class Merge2DropsController : IMerge2DropsController
{
    readonly IM2Activity _activity;
    readonly IInventoryService _inventory;
    bool _isInited;

    public Merge2DropsController(IM2Activity activity, IInventoryService inventoryService)
    {
        (_activity, _inventory) = (activity, inventoryService);
        inventoryService.Changed += (_, _) =>
        {
            if (activity.IsActive) ActualizeDropsPanel();
        };
    }

    public bool HasAnyDropReady => AvailableDropTypes.Count > 0;
    public Dictionary<string, DropViewModel> ActiveDropViewModels { get; } = [];

    public Dictionary<M2ContentEnum, int> AvailableDropTypes => _activity.ProfileMerge2InventoryItems
        .Select(static item => (Type: M2Utils.ToMerge2ContentType(item.Key), Count: (int)item.Value.Count))
        .Where(static item => item.Type != M2ContentEnum.None && item.Count > 0)
        .ToDictionary(static item => item.Type, static item => item.Count);

    public void TryInit()
    {
        if (_isInited) return;
        _isInited = true;
        ActualizeDropsPanel();
    }

    public void TryChangeDropCount(string dropsItemId, int delta, out InventoryDataChangeResult changeInfo, string requestPoint) =>
        _inventory.TryChangeItemCount(dropsItemId, delta, out changeInfo, requestPoint);

    public void SetActive(bool isActive)
    {
        if (isActive) ActualizeDropsPanel();
    }

    public bool IsEnough(string dropItemId, int price) => _inventory.HasItem(dropItemId) && _inventory.GetCount(dropItemId) >= price;
    public void ActualizeDropsPanel() => _activity.CommandsProcessor.ScheduleCommand(new ActualizeDropsPanelViewCommand(_activity, _inventory));
}

/// <summary>Gives every kind of item in the stock its place in the panel.</summary>
public sealed class ActualizeDropsPanelViewCommand(IM2Activity activity, IInventoryService inventoryService) : M2Command
{
    public override void Execute()
    {
        IsFinished = true;
        var screen = activity.ActivityScreenController;
        var panel = screen.View!.DropsPanelView;
        var items = activity.ProfileMerge2InventoryItems;
        panel.EmptyInfoView.TrySetVisible(items.Values.All(static item => item.Count == 0));
        var shown = activity.DropsController.ActiveDropViewModels;
        foreach (string id in items.Keys)
            if (!shown.ContainsKey(id)) shown.Add(id, new DropViewModel(screen, id, inventoryService, panel.ViewPool));
    }

    public override string ToString() => nameof(ActualizeDropsPanelViewCommand);
}

public sealed class Merge2DropsInitializer(IRegs regs, IM2Activity activity, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var drops = new Merge2DropsController(activity, regs.Need<IInventoryService>());
        regs.Bind<IMerge2DropsController>(drops);
        activity.DropsController = drops;
    }

    protected override void LocalChainStepRun(ChainParams args)
    {
        activity.DropsController.TryInit();
        Success(args);
    }
}
