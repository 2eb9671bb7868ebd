using Content.Ui.Kit;

namespace Content.Story;

/// <summary>A window of the house with a neighbour in it.</summary>
static class LitWindow
{
    /// <param name="colour">That of the neighbour's room.</param>
    public static SceneObject Make(uint colour, SceneObject who, float size) => SceneObject.Ui("window").With(new Panel
    {
        Style = new() { Radius = size * 0.2f, Top = Color.Of(0xFFFBEA), Bottom = Color.Of(0xFFDF9A), Rim = Color.Of(colour), RimWidth = size * 0.08f },
    }).At(0, 0, size, size).Holding(who, SceneObject.Ui("sill").With(new Panel { Style = new() { Radius = size * 0.05f, Shadow = 0.2f } })
        .At(0, size * -0.47f, size * 1.06f, size * 0.1f));

    public static SceneObject Make(uint colour, string who, float size) =>
        Make(colour, SceneObject.Ui(who).With(new Image { Sprite = StoryPictures.Of(who, size) }).At(0, size * -0.02f, size * 0.84f, size * 0.84f), size);
}
