namespace Core.Input;

/// <summary>A key that acts like a button.</summary>
public class InputKeyCodeComponent(Key key) : Component
{
    readonly List<InputKeyCodeData> _keyCodeDataSet = [];

    public EngineEvent OnClick { get; } = new();

    public void AddKeyCodeEvent(Key[] combo, Action? onClick) => _keyCodeDataSet.Add(new(combo, onClick));

    protected override void OnUpdate(float delta)
    {
        var pressed = EngineHost.Current.Input.PressedKeys;
        for (int i = 0; i < pressed.Count; i++)
        {
            if (pressed[i] == key) OnClick.Invoke();
            foreach (var combo in _keyCodeDataSet) Advance(combo, pressed[i]);
        }
    }

    static void Advance(InputKeyCodeData combo, Key pressed)
    {
        if (combo.GetCombo() is not [var first, ..]) return;
        if (combo.GetCurrentKeyCode() == pressed) combo.ComboCounterAdd();
        else
        {
            // The wrong key may be the first of a new try.
            combo.ResetComboCounter();
            if (first == pressed) combo.ComboCounterAdd();
        }
        if (combo.ComboCounterComplete) combo.RunCombo();
    }
}

/// <summary>Keys to be pressed one after the other, and what happens then.</summary>
public sealed class InputKeyCodeData(Key[] keyCombo, Action? action)
{
    int _currentComboIndex;

    public bool ComboCounterComplete => _currentComboIndex >= keyCombo.Length;

    public Key[] GetCombo() => keyCombo;
    public Key GetCurrentKeyCode() => keyCombo[_currentComboIndex];
    public void ComboCounterAdd() => _currentComboIndex++;
    public void ResetComboCounter() => _currentComboIndex = 0;

    public void RunCombo()
    {
        ResetComboCounter();
        action?.Invoke();
    }
}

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

public enum InputEventType
{
    None = 0,
    ButtonDown0 = 1,
    ButtonUp0 = 2,
    ButtonDown1 = 3,
    ButtonUp1 = 4,
}

public static class ConfigInput
{
    public static readonly IReadOnlyList<Key> INPUT_ALL_POSSIBLE_KEYCODES = Enum.GetValues<Key>();
    public static readonly IReadOnlyList<Key> KEYCODES_COPY = [];
    public static readonly IReadOnlyList<Key> KEYCODES_PASTE = [];
}
