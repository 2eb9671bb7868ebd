using Content.Ui.Kit;

namespace Content.Story;

/// <summary>She comes by in every story, and never without her cup.</summary>
static class Quessa
{
    public static SceneObject Make(float size, bool isHappy)
    {
        var face = EngineHost.Current.Sprites.Find(isHappy ? "dialog_actor_quessa_happy" : "dialog_actor_quessa");
        return SceneObject.Ui("quessa").With(new Image { Sprite = face }).At(0, 0, size, size).Holding(Cup(size, 1));
    }

    /// <param name="size">Of her own picture.</param>
    /// <param name="side">1 if she holds it on the right of that, -1 on the left.</param>
    public static SceneObject Cup(float size, int side)
    {
        float wide = size * 0.44f;
        var cup = SceneObject.Ui("cup").With(new Image { Sprite = StoryPictures.Of("held cup", wide) }).At(side * size * 0.3f, size * -0.2f, wide, wide);
        cup.Transform.LocalScale = new(side, 1, 1);
        return cup;
    }
}
