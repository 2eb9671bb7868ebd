using Client.Gameplay.Merge2.Profiles;
using Core.Utilities;
using Services.Debugging.RuntimeDebugs;
using Services.Profile;
using Services.Profile.Inventory;

namespace Client.Gameplay.Merge2.Debugs;

/// <summary>The merge board's page of the debug console.</summary>
public sealed class DebugPanelConfigurer_Merge2(IM2Activity activity, IProfileService profileService, IInventoryService inventoryService) : DebugPanelConfigurer
{
    const string CHANGE_LAYOUT = "CHANGE_{0}_{1}";

    /// <summary>How many of an item one press adds or removes.</summary>
    const int ItemsCount = 5;

    protected override string ROOT => "Merge2/";

    RegistryProfileComponent Registry => profileService.GetProfileComponent<RegistryProfileComponent>();

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        const string enabled = nameof(M2RegistryKeyEnum.M2EnabledBool);
        Add("key", () => $"{enabled}:{Registry.GetBool(enabled, false)}", () => Registry.SetBool(enabled, !Registry.GetBool(enabled, false)));
        AddCounter(nameof(M2RegistryKeyEnum.M2OrdersDoneInt));
        AddCounter(nameof(M2RegistryKeyEnum.M2EntersInt));
        AddCounter(nameof(M2RegistryKeyEnum.M2MergesDoneInt));
        AddCounter(nameof(M2RegistryKeyEnum.M2LevelsDoneInt));
        Add("RemoveAllContentFromField", static () => "Remove All Content From Field", RemoveAllContent);
        Add("UnblockAll", static () => "Unblock All Cells", UnblockAll);
        foreach (var item in M2Utils.AllMerge2ContentTypes)
        {
            if (item == M2ContentEnum.None) continue;
            AddItems(item.ToString(), ItemsCount);
            AddItems(item.ToString(), -ItemsCount);
        }

        void AddCounter(string key) => Add("key+1", () => $"{key}:{Registry.GetInt(key, 0)}", () => Registry.ChangeInt(key, 1));

        void AddItems(string item, int delta)
        {
            string name = CHANGE_LAYOUT.FormatWith(item, delta.ToSignedString());
            Add(name, () => name, () => inventoryService.TryChangeItemCount(item, delta, out _, "debug"));
        }

        void Add(string name, Func<string> label, Action action) => console.AddAction(ROOT, name, label, action);
    }

    void RemoveAllContent()
    {
        if (profileService.GetProfileComponent<Merge2ProfileComponent>().Cells is not { } cells) return;
        for (int i = 0; i < cells.CellsCount; i++) cells.SetContent(i, M2ContentEnum.None);
    }

    void UnblockAll()
    {
        foreach (var cell in activity.FieldController.CellsModels) activity.ScheduleBrokeBlock(cell);
    }
}
