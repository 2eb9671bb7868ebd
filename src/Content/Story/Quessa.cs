using Content.Ui.Kit;

namespace Content.Story;

/// <summary>She comes by in every story, and never without her cup.</summary>
static class Quessa
{
    public static SceneObject Make(float size, bool isHappy)
    {
        float cup = size * 0.44f;
        var face = EngineHost.Current.Sprites.Find(isHappy ? "dialog_actor_quessa_happy" : "dialog_actor_quessa");
        return SceneObject.Ui("quessa").With(new Image { Sprite = face }).At(0, 0, size, size)
            .Holding(SceneObject.Ui("cup").With(new Image { Sprite = StoryPictures.Of("held cup", cup) }).At(size * 0.3f, size * -0.2f, cup, cup));
    }
}
