using Content.Ui.Kit;
using Features.Dialogs;

namespace Content.Story.Dialogs;

/// <summary>The figure of a speaker in a dialog. "default" talks, "happy" laughs and moves more.</summary>
public static class DialogFigure
{
    /// <param name="actor">For example "dialog_actor_quessa"; its other faces are the sprites "dialog_actor_quessa_talking" and "…_happy".</param>
    public static SceneObject Make(string actor)
    {
        var sprites = EngineHost.Current.Sprites;
        var (calm, talking, happy) = (sprites.Find(actor), sprites.Find(actor + "_talking"), sprites.Find(actor + "_happy"));
        var figure = SceneObject.Ui("figure").With(new Image { Sprite = calm }).Filling();
        figure.RectTransform!.Pivot = new(0.5f, 0);
        if (actor == nameof(DialogActorIdEnum.dialog_actor_quessa))
        {
            // Those who speak on the left are mirrored.
            figure.Holding(Quessa.Cup(DialogPopup.FigureSize, -1));
            StoryPictures.Take();
        }
        return SceneObject.Ui(actor).Filling().Holding(figure)
            .With(new Animator().State(Talk("default", figure, 0.022f, calm, talking)).State(Talk("happy", figure, 0.06f, happy, happy)));
    }

    /// <summary>Three syllables: wide and low, narrow and tall. The mouth is open while the figure is wide.</summary>
    static AnimationClip Talk(string mood, SceneObject figure, float depth, Sprite? closed, Sprite? open) => new AnimationClip(mood).Values(
        bend =>
        {
            figure.Transform.LocalScale = new(1 + bend, 1 - bend, 1);
            figure.Get<Image>()!.Sprite = bend > 0.005f ? open : closed;
        }, Ease.InOutSine, 0, depth, -depth, depth * 0.8f, -depth * 0.7f, depth * 0.4f, 0);
}
