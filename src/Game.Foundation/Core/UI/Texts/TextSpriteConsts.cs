namespace Core.UI.Texts;

public static class TextSpriteConsts
{
    /// <summary>The tag that shows an icon within a text.</summary>
    public static string ToTextSpriteTag(string id) => $"<sprite name={id.ToLowerInvariant()}>";
}
