namespace Core.Input.Keys;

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
