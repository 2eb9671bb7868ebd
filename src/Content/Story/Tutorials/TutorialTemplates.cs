using Content.Ui.Kit;
using Core.Animations.State;
using Core.UI.Screens;
using Features.Tutorials;

namespace Content.Story.Tutorials;

/// <summary>The templates of the tutorials.</summary>
static class TutorialTemplates
{
    /// <summary>In front of popups and tooltips, behind the loading picture.</summary>
    const int SortingOrder = 500;

    public static void Register()
    {
        Resources.Register("Tutorial/TutorialOverlayCanvas", static () => new Template("tutorial_overlay", static () =>
        {
            var canvas = Canvas.Make("tutorial_overlay", SortingOrder);
            return canvas.With(new UIRootComponent { Canvas = canvas.Get<Canvas>()!, ContainerTransform = canvas.Transform });
        }));
        var catalogue = EngineHost.Current.Catalogue;
        catalogue.AddTemplate("tutorials", "TutorialFocusScreenView", Focus, "tutorial_overlay");
        catalogue.AddTemplate("popups", "tutorial", Window, "popups");
        catalogue.AddTemplate("tutorials", nameof(TutorialIdEnum.Tutorial_Info_Merge2), static () => Slide(MergeLesson.Build()), "tutorial_popup_slide");
        catalogue.AddTemplate("tutorials", nameof(TutorialIdEnum.Tutorial_Info_Tower), static () => Slide(TowerLesson.Build()), "tutorial_popup_slide");
    }

    static SceneObject Focus()
    {
        var focus = new TutorialFocus();
        var view = new TutorialFocusScreenView
        {
            CloseButton = focus.Close,
            FocusArea = focus.Area.RectTransform!,
            InfoBubble = focus.Bubble.RectTransform!,
            Shade = focus.Shade,
            RootGroup = focus.Group,
        };
        view.InfoText.AddListener(focus.ShowWords);
        view.HandShown.AddListener(focus.ShowHand);
        view.RoundShown.AddListener(focus.ShowRound);
        view.InfoText.AddListener(static _ => Sound.Play("tooltip"));
        return focus.Element.With(view);
    }

    static SceneObject Window()
    {
        var window = new TutorialWindow();
        return window.Make(new TutorialPopupView { CloseButton = window.CloseButton, ContentRoot = window.Content.Transform });
    }

    /// <summary>The lessons move by themselves, so the animation is empty.</summary>
    static SceneObject Slide(SceneObject lesson)
    {
        var animator = new AnimatorProxy();
        return lesson.With(new Animator().State(new AnimationClip("Idle", 1)), animator, new TutorialSlideView { Animator = animator });
    }
}
