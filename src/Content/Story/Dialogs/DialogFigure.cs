using Content.Ui.Kit;

namespace Content.Story.Dialogs;

/// <summary>The figure of a speaker in a dialog. "default" talks, "happy" laughs and moves more.</summary>
public static class DialogFigure
{
    /// <param name="actor">For example "dialog_actor_quessa"; its other face is the sprite "dialog_actor_quessa_happy".</param>
    public static SceneObject Make(string actor)
    {
        var sprites = EngineHost.Current.Sprites;
        var (calm, happy) = (sprites.Find(actor), sprites.Find(actor + "_happy"));
        var face = new Image { Sprite = calm };
        var figure = SceneObject.Ui("figure").With(face).Filling();
        figure.RectTransform!.Pivot = new(0.5f, 0);
        return SceneObject.Ui(actor).Filling().Holding(figure).With(new Animator()
            .State(Talk(new AnimationClip("default"), figure, 0.022f).Do(0, () => face.Sprite = calm))
            .State(Talk(new AnimationClip("happy"), figure, 0.06f).Do(0, () => face.Sprite = happy)));
    }

    /// <summary>Three syllables: wide and low, narrow and tall.</summary>
    static AnimationClip Talk(AnimationClip clip, SceneObject figure, float depth) => clip.Values(
        bend => figure.Transform.LocalScale = new(1 + bend, 1 - bend, 1), Ease.InOutSine, 0, depth, -depth, depth * 0.8f, -depth * 0.7f, depth * 0.4f, 0);
}
