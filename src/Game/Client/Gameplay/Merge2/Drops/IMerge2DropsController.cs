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
