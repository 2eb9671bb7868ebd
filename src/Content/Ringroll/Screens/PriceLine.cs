using Content.Ui.Kit;
using Core.UI.Texts;

namespace Content.Ringroll.Screens;

/// <summary>Says how much gold the percentage on the button below it amounts to.</summary>
static class PriceLine
{
    /// <param name="words">The text key of the words before the amount.</param>
    public static SceneObject Make(string words, out TextProxy amount)
    {
        var written = Texts.Amount("amount", Texts.Ink(44));
        amount = written.Text();
        return SceneObject.Ui("offer").With(new HorizontalLayout { Spacing = new(12, 0), Align = new(0.5f, 0.5f) }).Holding(
            Texts.Fixed(words, Texts.Ink(44)).With(new LayoutElement { FitsText = true }).Sized(0, 56),
            written.With(new LayoutElement { FitsText = true }).Sized(0, 56));
    }
}
