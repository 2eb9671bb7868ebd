using Content.Story.Cutscenes;
using Content.Story.Dialogs;
using Content.Story.Tutorials;
using Content.Ui.Kit;
using Core.Animations.State;
using Features.Cutscenes;
using Features.Dialogs;

namespace Content.Story;

/// <summary>The dialogs, comics and tutorials of the game. Each of them is built only when it is shown.</summary>
public static class StoryContent
{
    static readonly (CutsceneIdEnum Id, Func<SceneObject> Build)[] Cutscenes =
    [
        (CutsceneIdEnum.CutsceneIntro, IntroCutscene.Build),
        (CutsceneIdEnum.CutsceneIndianEnter, IndianCutscene.Build),
        (CutsceneIdEnum.CutsceneMedievalRoomStart, MedievalCutscene.Build),
        (CutsceneIdEnum.CutsceneVintageRoomStart, VintageCutscene.Build),
        (CutsceneIdEnum.CutsceneNewyorkEnter, NewYorkCutscene.Build),
        (CutsceneIdEnum.CutsceneSimEnter, SimCutscene.Build),
        (CutsceneIdEnum.CutsceneBarEnter, BarCutscene.Build),
        (CutsceneIdEnum.CutsceneChristmasEnter, ChristmasCutscene.Build),
        (CutsceneIdEnum.CutsceneBeachEnter, BeachCutscene.Build),
        (CutsceneIdEnum.CutsceneRecordEnter, RecordCutscene.Build),
    ];

    public static void Register()
    {
        var catalogue = EngineHost.Current.Catalogue;
        catalogue.AddTemplate("popups", "dialog", Dialog, "popups");
        catalogue.AddTemplate("popups", "cutscene", Cutscene, "popups");
        foreach (string actor in Enum.GetNames<DialogActorIdEnum>()) catalogue.AddTemplate("dialogs", actor, () => Figure(actor), "dialog_actor_view");
        foreach (var (id, build) in Cutscenes) catalogue.AddTemplate("cutscenes", id.ToString(), () => Play(build()), "cutscene_slide_view");
        TutorialTemplates.Register();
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
        view.MessageHidden.AddListener(() => dialog.ShowWords(""));
        return dialog.Element.With(view, new AnimatorProxy());
    }

    static SceneObject Figure(string actor)
    {
        var animator = new AnimatorProxy();
        return DialogFigure.Make(actor).With(animator, new DialogActorView { Animator = animator });
    }

    static SceneObject Cutscene()
    {
        var cutscene = new CutscenePopup();
        var view = new CutscenePopupView { ContentRoot = cutscene.Content.Transform, CloseButton = cutscene.Skip.Button(), MainButton = cutscene.Main };
        view.SlideProgressElapsedNormalized.AddListener(cutscene.ShowProgress);
        view.NextLabelVisible.AddListener(() => cutscene.ShowNext(cutscene.Content.GetInChildren<CutsceneView>()!.IsAtLastSlide));
        view.NextLabelHidden.AddListener(() => cutscene.Next.SetActive(false));
        return cutscene.Element.With(view, new AnimatorProxy());
    }

    /// <summary>Adds the player that shows the panels of the page one after the other.</summary>
    static SceneObject Play(SceneObject page)
    {
        var slides = new List<StorySlide>();
        page.GetAllInChildren(slides, includeInactive: true);
        var player = new CutsceneView { Slides = [.. slides.Select(Slide)] };
        player.SlideSwitched += static _ => Sound.Play("dialog_next");
        return page.With(player);
    }

    static CutsceneSlideView Slide(StorySlide slide)
    {
        var view = new CutsceneSlideView
        {
            Container = slide.Transform,
            AnimationDescriptions =
            [
                new()
                {
                    Duration = slide.Length,
                    SubAnimations =
                    [
                        .. slide.Steps.Select(static step => new SlideSubAnimationDescription
                        {
                            Preset = new(step.Type, step.Amplitude, step.Ease), InsertTimeSec = step.At, DurationSec = step.Length, Target = step.Target,
                        }),
                    ],
                },
            ],
        };
        slide.SceneObject.With(view);
        return view;
    }
}
