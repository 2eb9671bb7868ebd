namespace Core.UI.Texts;

public enum InputTextType
{
    Engine = 10,
    Glyph = 20,
}

/// <summary>A text that the player types, behind the same contract as the texts that the game writes.</summary>
public sealed class InputFieldControl : Component, ITextHandler
{
    public InputTextType Type { get; init; } = InputTextType.Glyph;

    /// <summary>The one on the same object, unless the template sets another.</summary>
    public InputField GlyphInputField
    {
        get => field ??= SceneObject.Get<InputField>() ?? throw new InvalidOperationException($"There is no input field on \"{SceneObject.Name}\".");
        init;
    }

    /// <summary>With the text as the player left it.</summary>
    public EngineEventString OnEndEdit { get; } = new();

    public string GetText() => GlyphInputField.Text;
    public void SetText(string text) => GlyphInputField.Text = text;

    /// <summary>At the caret.</summary>
    public void InsertText(string text) => SetText(GetText().Insert(GlyphInputField.Caret, text));

    public void SetInteractable(bool isInteractable) => GlyphInputField.IsInteractable = isInteractable;
    public void AddOnEndEdit(Action<string> handler) => OnEndEdit.AddListener(handler);

    public void SetColor(string hexColor) => throw new NotSupportedException("What the player types keeps the colour of its template.");

    protected override void OnCreated() => GlyphInputField.EditEnded.AddListener(OnEndEdit.Invoke);
}
