using Content.Story.Dialogs;
using Content.Ui.Kit;
using Core.Animations.State;
using Features.Dialogs;

namespace Content.Story;

/// <summary>Everybody who speaks in the game.</summary>
public static class StoryContent
{
    public static void Register()
    {
        var catalogue = EngineHost.Current.Catalogue;
        catalogue.AddTemplate("popups", "dialog", Dialog, "popups");
        foreach (string actor in Enum.GetNames<DialogActorIdEnum>()) catalogue.AddTemplate("dialogs", actor, () => Figure(actor), "dialog_actor_view");
    }

    static SceneObject Dialog()
    {
        var dialog = new DialogPopup();
        var view = new DialogPopupView
        {
            SkipButton = dialog.Skip.Button(),
            MainButton = dialog.Main,
            ActorViewParent = dialog.FigureParent.Transform,
            ActorViewContainer = dialog.FigureContainer.Transform,
        };
        view.TitleUpdated.AddListener(dialog.ShowName);
        view.TitleHidden.AddListener(() => dialog.ShowName(null));
        view.MessageUpdated.AddListener(dialog.ShowWords);
        view.MessageUpdated.AddListener(static _ => Sound.Play("dialog_next"));
        view.MessageHidden.AddListener(() => dialog.ShowWords(""));
        return dialog.Element.With(view, new AnimatorProxy());
    }

    static SceneObject Figure(string actor)
    {
        var animator = new AnimatorProxy();
        return DialogFigure.Make(actor).With(animator, new DialogActorView { Animator = animator });
    }
}
