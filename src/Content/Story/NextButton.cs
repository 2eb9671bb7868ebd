using Content.Ui.Kit;

namespace Content.Story;

/// <summary>Goes on with a story: the same button in dialogs and comics.</summary>
static class NextButton
{
    const float TextSize = 54;

    public static SceneObject Make(float width, params ReadOnlySpan<SceneObject?> captions) =>
        Buttons.Make("next", new(width, 108, 46, 14, TextSize), Palette.Yes, captions).With(new Breathing());

    public static SceneObject Caption(string textKey) => Texts.Fixed(textKey, Texts.White(TextSize, Palette.Yes.Edge)).Filling(14, 0, 14);
}
