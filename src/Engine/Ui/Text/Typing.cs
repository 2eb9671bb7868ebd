namespace Engine;

/// <summary>A text that is being typed, and where in it the next letter is inserted.</summary>
record struct Typing(string Text, int Caret)
{
    /// <summary>Applies what the player has typed in this frame; false when that ended the typing.</summary>
    public bool Take(PlayerInput input, bool isMultiline, int maxLength)
    {
        foreach (char letter in input.Typed)
            if (!char.IsControl(letter)) Insert(letter.ToString(), maxLength);
        foreach (var key in input.PressedKeys)
            if (!Press(key, input.IsControlDown, isMultiline, maxLength)) return false;
        return true;
    }

    bool Press(Key key, bool isControlDown, bool isMultiline, int maxLength)
    {
        var clipboard = EngineHost.Current.Platform.Clipboard;
        switch (key)
        {
            case Key.Backspace when Caret > 0: Text = Text.Remove(--Caret, 1); break;
            case Key.Delete when Caret < Text.Length: Text = Text.Remove(Caret, 1); break;
            case Key.Left: Caret = Math.Max(0, Caret - 1); break;
            case Key.Right: Caret = Math.Min(Text.Length, Caret + 1); break;
            case Key.Home: Caret = 0; break;
            case Key.End: Caret = Text.Length; break;
            case Key.C when isControlDown: clipboard.Text = Text; break;
            case Key.V when isControlDown: Insert(clipboard.Text.ReplaceLineEndings(isMultiline ? "\n" : " "), maxLength); break;
            case Key.Enter when isMultiline: Insert("\n", maxLength); break;
            case Key.Enter or Key.Escape: return false;
        }
        return true;
    }

    /// <summary>As much of it as there is room for.</summary>
    void Insert(string text, int maxLength)
    {
        text = text[..Math.Clamp(maxLength - Text.Length, 0, text.Length)];
        (Text, Caret) = (Text.Insert(Caret, text), Caret + text.Length);
    }
}
