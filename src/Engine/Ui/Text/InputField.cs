namespace Engine;

/// <summary>
/// A text that the player types. Its object needs a pointer target, and a <see cref="Label"/> there or below. A press gives it the keyboard, and
/// sets the caret where it falls.
/// </summary>
public sealed class InputField : Component, IPointerDown
{
    /// <summary>Paler than what the player has typed, or it would pass for his own words.</summary>
    const float PlaceholderAlpha = 0.5f;

    static InputField? _focused;

    string _text = "";
    Label? _label;

    static InputField() => TestReset.Register(() => _focused = null);

    public EngineEvent<string> TextChanged { get; } = new();

    /// <summary>Raised when the player ends the typing, by Enter or Escape, or by going elsewhere.</summary>
    public EngineEvent<string> EditEnded { get; } = new();

    public string Text
    {
        get => _text;
        set
        {
            string text = value.Length > MaxLength ? value[..MaxLength] : value;
            Caret = Math.Min(Caret, text.Length);
            if (_text == text) return;
            _text = text;
            Show();
            TextChanged.Invoke(text);
        }
    }

    public string Placeholder { get; set; } = "";
    public int MaxLength { get; set; } = 2000;
    public bool IsMultiline { get; set; }
    public bool IsInteractable { get; set; } = true;

    /// <summary>Where in the text the next letter is inserted.</summary>
    public int Caret { get; private set; }

    public bool IsFocused => _focused == this;

    public void Focus()
    {
        if (!IsInteractable || IsFocused) return;
        _focused.OrNull()?.Unfocus();
        _focused = this;
        Caret = _text.Length;
        Show();
    }

    public void Unfocus()
    {
        if (!IsFocused) return;
        _focused = null;
        Show();
        EditEnded.Invoke(_text);
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        Focus();
        if (!IsFocused || _label is null) return;
        int gap = _label.GapAt(pointer.Position);
        // The label also shows the caret.
        Caret = gap > Caret ? gap - 1 : gap;
        Show();
    }

    protected override void OnEnabled() => Show();
    protected override void OnDisabled() => Unfocus();

    protected override void OnUpdate(float delta)
    {
        if (!IsFocused) return;
        var input = EngineHost.Current.Input;
        if (input.WasPressed() && UiPointer.Hovered is var under && (under is null || under.GetInParents<InputField>() != this))
        {
            Unfocus();
            return;
        }
        Typing before = new(_text, Caret), typed = before;
        bool goesOn = typed.Take(input, IsMultiline, MaxLength);
        if (typed != before)
        {
            Caret = typed.Caret;
            Text = typed.Text;
            Show();
        }
        if (!goesOn) Unfocus();
    }

    void Show()
    {
        _label ??= SceneObject.GetInChildren<Label>(includeInactive: true);
        if (_label is null) return;
        _label.IsPlain = true;
        bool isEmpty = !IsFocused && _text.Length == 0;
        _label.Text = isEmpty ? Placeholder : IsFocused ? _text.Insert(Caret, "|") : _text;
        _label.Color = _label.Color.WithAlpha(isEmpty ? PlaceholderAlpha : 1);
    }
}
