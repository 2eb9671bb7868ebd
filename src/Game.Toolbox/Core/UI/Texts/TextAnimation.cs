using System.Text.RegularExpressions;

namespace Core.UI.Texts;

/// <summary>Lights a text up and dims it again: by a tag around it, or by colour and font.</summary>
public sealed partial class TextAnimation : Component
{
    string _tag = "";

    public required TextProxy Text { get; init; }
    public required TextAnimationSettings Settings { get; init; }

    public void SwitchTag(bool isOn) => ModifyStyle(isOn ? Settings.TagToSwitch : "");

    /// <summary>An empty tag takes the last one out again, and with it all others in the text.</summary>
    public void ModifyStyle(string tag)
    {
        if (tag.Length > 0) Text.SetText($"<{tag}>{Text.GetText()}</{tag}>");
        else if (_tag.Length > 0) Text.SetText(AnyTag().Replace(Text.GetText(), ""));
        _tag = tag;
    }

    public void SwitchColor(bool isOn)
    {
        int index = isOn ? 0 : 1;
        Text.SetColor(Settings.ColorsToSwitch[index]);
        Text.SetFont(Settings.Fonts[index]);
    }

    protected override void OnDisabled() => ModifyStyle("");

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex AnyTag();
}

/// <param name="TagToSwitch">Name of a rich-text tag: "b".</param>
/// <param name="ColorsToSwitch">For on and off.</param>
/// <param name="Fonts">For on and off.</param>
public sealed record TextAnimationSettings(string TagToSwitch, IReadOnlyList<Color> ColorsToSwitch, IReadOnlyList<TextStyle> Fonts);
