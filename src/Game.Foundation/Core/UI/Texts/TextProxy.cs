using System.Numerics;
using System.Text.RegularExpressions;
using Core.Utilities;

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

/// <summary>Lets the game's logic write to a text, whether it is a label on a canvas or one in the world.</summary>
public class TextProxy : Component, ITextHandler
{
    TextType? _type;

    /// <summary>With the text as it is shown, after any replacement.</summary>
    public event Action<string>? Changed;

    /// <summary>With the text as it was requested, before any replacement.</summary>
    public EngineEventString TextChanged { get; } = new();

    /// <summary>The one on the same object, unless the template sets another.</summary>
    public Label? Label { get => field ??= SceneObject.Get<Label>(); set; }

    /// <inheritdoc cref="Label"/>
    public WorldLabel? WorldLabel { get => field ??= SceneObject.Get<WorldLabel>(); set; }

    /// <summary>If the template doesn't set it, it follows from the kind of label that is there.</summary>
    public TextType Type
    {
        get => _type ?? (Label is null ? TextType.GlyphText : TextType.GlyphTextUI);
        set => _type = value;
    }

    /// <summary>If set, every match in a new text is replaced by <see cref="Replacement"/>.</summary>
    public Regex? Replaced { get; set; }

    public string Replacement { get; set; } = "";

    /// <summary>Makes the links in the text clickable.</summary>
    public bool AreHyperlinksAllowed { get; init; }

    public string GetText() => IsOnCanvas ? CanvasText.Text : WorldText.Text;

    public void SetText(string text)
    {
        string current = GetText();
        if (current.Length > 0 && current == text) return;

        string written = Replaced?.Replace(text, Replacement) ?? text;
        if (IsOnCanvas) CanvasText.Text = written;
        else WorldText.Text = written;
        TextChanged.Invoke(text);
        Changed?.Invoke(written);
    }

    /// <summary>Does nothing: texts lay themselves out anew.</summary>
    public void Redraw() { }

    public void InsertText(string text) => SetText(text);

    public void SetColor(string hexColor) => SetColor(ColorUtils.HexToColor(hexColor));

    public void SetColor(Color color)
    {
        if (IsOnCanvas) CanvasText.Color = color;
        else WorldText.Color = color;
    }

    public void SetAlpha(float alpha) => SetColor((IsOnCanvas ? CanvasText.Color : WorldText.Color).WithAlpha(alpha));

    /// <summary>The game has one type face: what differs between two fonts is the outline and the shadow. Plain texts have neither.</summary>
    public void SetFont(TextStyle font)
    {
        if (Type == TextType.GlyphTextUI) CanvasText.Style = font;
        else if (Type == TextType.GlyphText) (WorldText.Outline, WorldText.OutlineColor) = (font.Outline, font.OutlineColor);
    }

    public void SetVisible(bool isVisible)
    {
        if (IsOnCanvas) CanvasText.Enabled = isVisible;
        else if (Type != TextType.EngineTextMesh) WorldText.Enabled = isVisible;
    }

    /// <summary>Width of the laid-out text, in units of the canvas or of the world; 0 for plain texts.</summary>
    public float GetWidth() => Measure().X;

    /// <inheritdoc cref="GetWidth"/>
    public float GetHeight() => Measure().Y;

    protected override void OnCreated()
    {
        if (!AreHyperlinksAllowed) return;
        CanvasText.IsPointerTarget = true;
        CanvasText.SceneObject.GetOrAdd<TextHyperlink>();
    }

    bool IsOnCanvas => Type switch
    {
        TextType.EngineTextUI or TextType.GlyphTextUI => true,
        TextType.EngineTextMesh or TextType.GlyphText => false,
        _ => throw new ArgumentOutOfRangeException(nameof(Type), Type, "Unknown kind of text."),
    };

    Vector2 Measure() => Type switch
    {
        TextType.GlyphTextUI => CanvasText.PreferredSize,
        TextType.GlyphText => new TextLayout(WorldText.Text, WorldText.Size).Size,
        _ => Vector2.Zero,
    };

    Label CanvasText => Label ?? throw Missing(nameof(Label));
    WorldLabel WorldText => WorldLabel ?? throw Missing(nameof(WorldLabel));

    InvalidOperationException Missing(string text) => new($"The text proxy on \"{SceneObject.Name}\" has no {text}.");
}

/// <summary>Which text a <see cref="TextProxy"/> drives: plain or rich, on a canvas or in the world.</summary>
public enum TextType
{
    EngineTextUI = 10,
    EngineTextMesh = 20,
    GlyphTextUI = 100,
    GlyphText = 110,
}

public static class TextSpriteConsts
{
    /// <summary>The tag that shows an icon within a text.</summary>
    public static string ToTextSpriteTag(string id) => $"<sprite name={id.ToLowerInvariant()}>";
}
