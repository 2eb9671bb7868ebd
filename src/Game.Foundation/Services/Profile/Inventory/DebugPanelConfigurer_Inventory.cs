using Services.Debugging.RuntimeDebugs;

namespace Services.Profile.Inventory;

/// <summary>Items, and the counters of the registry.</summary>
public sealed class DebugPanelConfigurer_Inventory(ILazy<IProfileService> profileService, IInventoryService inventoryService) : DebugPanelConfigurer
{
    const int Step = 1;

    static readonly InventoryItemTypeEnum[] Items = [.. InventoryUtils.AllItemTypes.Where(static item => item != InventoryItemTypeEnum.none)];

    protected override string ROOT => "Profile/";

    RegistryProfileComponent Registry => profileService.Value!.GetProfileComponent<RegistryProfileComponent>();

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        console.AddAction(ROOT, "PATH_ADD_ALL_1", static () => "Add All INVENTORY: {+1}", () => ChangeAll(1));
        console.AddAction(ROOT, "PATH_SUBTRACT_ALL_1", static () => "Add All INVENTORY: -1", () => ChangeAll(-1));
        foreach (var item in Items)
        {
            console.AddAction(ROOT, $"PATH_ADD_LAYOUT_{item}", () => $"{item} +{Step}", () => Change(item, Step));
            console.AddAction(ROOT, $"PATH_SUBTRACT_LAYOUT_{item}", () => $"{item} -{Step} current={inventoryService.GetCount(item.ToString())}",
                () => Change(item, -Step));
        }
        foreach (string key in Enum.GetNames<RegistryKeyEnum>())
            console.AddAction(ROOT, $"PATH_ADD_LAYOUT_{key}", () => $"{key} +{Step} (current = {Registry.GetInt(key, 0)})",
                () => Registry.ChangeInt(key, Step));
    }

    void ChangeAll(int delta)
    {
        foreach (var item in Items) Change(item, delta);
    }

    void Change(InventoryItemTypeEnum item, int delta) => inventoryService.TryChangeItemCount(item.ToString(), delta, out _, "debug");
}
