namespace Core.Input.Keys;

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
