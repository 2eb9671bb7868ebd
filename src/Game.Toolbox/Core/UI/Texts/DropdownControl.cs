namespace Core.UI.Texts;

/// <summary>A list from which the player picks one text.</summary>
public sealed class DropdownControl : Component
{
    public required Dropdown Dropdown { get; init; }

    public void AddOnValueChange(Action handler) => Dropdown.ValueChanged.AddListener(_ => handler());
    public void AddOnValueChange(Action<int> handler) => Dropdown.ValueChanged.AddListener(handler);

    public int GetSelectedItemIndex() => Dropdown.Value;
    public string GetSelectedItemName() => Dropdown.Options[Dropdown.Value];
    public IReadOnlyList<string> GetItems() => Dropdown.Options;

    public void AssignItems(IReadOnlyList<string> items) => Dropdown.Options = items;

    /// <summary>Selects the first item with this text; nothing if there is none.</summary>
    public void SetItem(string text) => SetItem(Dropdown.Options.ToList().IndexOf(text));

    public void SetItem(int index) => Dropdown.Value = index;
}
