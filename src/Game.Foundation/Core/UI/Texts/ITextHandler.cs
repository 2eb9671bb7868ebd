namespace Core.UI.Texts;

/// <summary>What shows a text or lets the player type one.</summary>
public interface ITextHandler
{
    /// <param name="hexColor">Red, green, blue and optionally alpha, two hexadecimal digits each.</param>
    void SetColor(string hexColor);

    void SetText(string text);
    string GetText();
    void InsertText(string text);
}
