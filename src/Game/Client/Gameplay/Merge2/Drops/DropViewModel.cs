using Core.Patterns.Mediators;
using Core.Patterns.Pools;
using Services.Profile.Inventory;

namespace Client.Gameplay.Merge2.Drops;

/// <summary>One kind of item in the stock, as the panel shows it.</summary>
public sealed class DropViewModel
{
    readonly string _inventoryItemId;
    readonly IDropView _view;

    public DropViewModel(IMediator mediator, string inventoryItemId, IInventoryService inventoryService, ILocalPool<string, DropView> viewsPool)
    {
        _inventoryItemId = inventoryItemId;
        _view = viewsPool.GetById(inventoryItemId) ?? throw new InvalidOperationException("The stock's panel has no view left.");
        ShowCount((int)inventoryService.GetCount(inventoryItemId));
        _view.Init(mediator, new(inventoryItemId));
        _view.SetIcon(inventoryItemId);
        inventoryService.Changed += OnInventoryChanged;
    }

    void OnInventoryChanged(object? sender, InventoryDataChangeResult change)
    {
        if (change.ChangedItem is not { } item || item.Id != _inventoryItemId) return;
        ShowCount(item.Count);
        _view.PlayDropStart();
    }

    void ShowCount(int count)
    {
        _view.SetCount(count);
        _view.SetVisible(count > 0);
    }
}
