using System.Text.RegularExpressions;
using Core.UI.Localization;
using Core.UI.Texts;

namespace Content.Ui.Kit;

/// <summary>
/// The looks of texts, and the elements that hold them. Sizes: title 92, main button 86, button 48, number 44, text 40, small print 30; nothing is smaller.
/// </summary>
public static partial class Texts
{
    /// <summary>White with an outline: on buttons in their edge colour, over the world in the colour of night.</summary>
    public static Label White(float size, uint outline = Palette.Night, uint colour = Palette.White) => new()
    {
        Size = size, Color = Color.Of(colour), Style = new(0.075f, Color.Of(outline), 0.045f),
    };

    public static Label Ink(float size = 40, uint colour = Palette.Ink) => new() { Size = size, Color = Color.Of(colour) };

    /// <summary>A fixed text, by its key in the text tables.</summary>
    public static SceneObject Fixed(string key, Label look)
    {
        var text = new TextProxy { Label = look };
        return SceneObject.Ui(key.ToLowerInvariant()).With(look, text, new LocalizationComponent { LocalizationKey = key, TextControl = text });
    }

    /// <summary>A text that the game writes.</summary>
    public static SceneObject Open(string name, Label look) => SceneObject.Ui(name).With(look, new TextProxy { Label = look });

    /// <summary>An amount that the game writes: "+100000" is shown as "+100,000".</summary>
    public static SceneObject Amount(string name, Label look) =>
        SceneObject.Ui(name).With(look, new TextProxy { Label = look, Replaced = BeforeThousands, Replacement = "," });

    /// <summary>A price that the game writes: a store's "1.99USD" is shown as "$1.99".</summary>
    public static SceneObject Price(string name, Label look) =>
        SceneObject.Ui(name).With(look, new TextProxy { Label = look, Replaced = InDollars, Replacement = "$$$1" });

    /// <summary>Several rewards in a row, which the game writes close together.</summary>
    public static SceneObject Rewards(string name, Label look)
    {
        var rewards = Amount(name, look);
        rewards.Text().Changed += written => look.Text = written.Replace("> +", ">    +", StringComparison.Ordinal);
        return rewards;
    }

    public static TextProxy Text(this SceneObject element) => element.Get<TextProxy>()!;

    [GeneratedRegex(@"(?<=\d)(?=(\d{3})+(?!\d))")] private static partial Regex BeforeThousands { get; }
    [GeneratedRegex(@"^([\d.]+)USD$")] private static partial Regex InDollars { get; }
}
