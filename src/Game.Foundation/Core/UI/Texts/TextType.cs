namespace Core.UI.Texts;

/// <summary>Which text a <see cref="TextProxy"/> drives: plain or rich, on a canvas or in the world.</summary>
public enum TextType
{
    EngineTextUI = 10,
    EngineTextMesh = 20,
    GlyphTextUI = 100,
    GlyphText = 110,
}
