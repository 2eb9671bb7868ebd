namespace Core.UI.Texts;

/// <summary>Shortens a text that is too high, one word per frame.</summary>
public sealed class TextTruncateEllipsis : Component
{
    const string Ellipsis = "...";

    public required TextProxy Text { get; init; }

    /// <summary>In units of the canvas.</summary>
    public required float MaxHeight { get; init; }

    protected override void OnUpdate(float delta)
    {
        if (Text.GetHeight() <= MaxHeight) return;
        string text = Text.GetText();
        int end = text.Length;
        while (end > 0 && !char.IsWhiteSpace(text[end - 1])) end--;
        Text.SetText(text[..Math.Max(0, end - 1)] + Ellipsis);
    }
}
