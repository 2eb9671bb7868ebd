using Client.Gameplay.Ringroll.RollMultiplier;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Statuses;

/// <summary>The boosters that the player keeps in the inventory.</summary>
public interface IStatusesService
{
    /// <summary>One for each type, including those that the player does not have.</summary>
    IReadOnlyList<InventoryItemData> StatusItems { get; }

    InventoryItemTypeEnum[] AllStatusTypes { get; }
}

/// <summary>Every kind of multiplier item that the player holds raises the rewards of a roll, no matter how many they have of it.</summary>
public sealed class StatusesService : IStatusesService, IRollMultiplier
{
    readonly IInventoryService _inventoryService;

    public StatusesService(IInventoryService inventoryService, IRollMultiplierService multiplierService)
    {
        _inventoryService = inventoryService;
        multiplierService.RegisterMultiplier(this);
        inventoryService.Changed += (_, change) =>
        {
            if (change.ChangedItem is { } item && InventoryUtils.IsMultiplier(item.ItemTypeParsed)) Changed?.Invoke();
        };
    }

    public event Action? Changed;

    public InventoryItemTypeEnum[] AllStatusTypes =>
        field ??= [.. InventoryUtils.AllItemTypes.Where(type => InventoryUtils.IsStatusItem(type.ToString())).Order()];

    public IReadOnlyList<InventoryItemData> StatusItems =>
        [.. AllStatusTypes.Select(type => _inventoryService.GetInventoryItem(type.ToString(), out _))];

    public int Multiplier
    {
        get
        {
            int factor = 1;
            foreach (var type in AllStatusTypes)
                if (_inventoryService.GetCount(type.ToString()) > 0)
                    factor *= type switch { InventoryItemTypeEnum.x2 => 2, InventoryItemTypeEnum.x4 => 4, _ => 1 };
            return factor;
        }
    }
}

public sealed record StatusPanelConfig
{
    /// <summary>Seconds.</summary>
    public float ItemTooltipDuration { get; init; }
}

public sealed class StatusesInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0() =>
        regs.Bind<IStatusesService>(new StatusesService(regs.Need<IInventoryService>(), regs.Need<IRollMultiplierService>()));
}
