using Content.Ui.Kit;

namespace Content.Story;

/// <summary>Go on with a story, or leave it: the same buttons in dialogs and comics.</summary>
static class StoryButtons
{
    const float TextSize = 54;

    public static SceneObject Next(float width, params ReadOnlySpan<SceneObject?> captions) =>
        Buttons.Make("next", new(width, 108, 46, 14, TextSize), Palette.Yes, captions).With(new Breathing());

    public static SceneObject Caption(string textKey) => Texts.Fixed(textKey, Texts.White(TextSize, Palette.Yes.Edge)).Filling(14, 0, 14);

    /// <summary>In the upper right corner of the screen.</summary>
    public static SceneObject Skip() =>
        Buttons.Make("skip", new(170, 84, 36, 10, 40), Palette.Paper, Texts.Fixed("STORY_SKIP", Texts.Ink(40)).Filling()).Put(1, 1, -125, -92);
}
