namespace Core.Input.Keys;

/// <summary>The tab key goes from one text field below this object to the next, and from the last to the first.</summary>
public sealed class InputSwitchComponent() : InputKeyCodeComponent(Key.Tab)
{
    readonly List<InputField> _selectables = [];

    protected override void OnCreated()
    {
        SceneObject.GetAllInChildren(_selectables, includeInactive: true);
        OnClick.AddListener(SwitchTab);
    }

    public void SwitchTab()
    {
        int current = _selectables.FindIndex(static field => field.IsFocused);
        if (current >= 0) _selectables[(current + 1) % _selectables.Count].Focus();
    }
}
