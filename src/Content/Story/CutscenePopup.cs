using Client.Gameplay;
using Content.Ui.Kit;
using Core.Animations.State;
using Core.Registry;
using Core.UI.Buttons;
using Features.Cutscenes;

namespace Content.Story;

/// <summary>The frame of every cutscene: the whole screen can be tapped, a small button leaves it, and a hint says when it waits.</summary>
public sealed class CutscenePopup
{
    readonly Bar _progress;
    readonly SceneObject _goOn = StoryButtons.Caption("STORY_NEXT"), _leave = StoryButtons.Caption("STORY_LAST");

    public CutscenePopup()
    {
        Content = SceneObject.Ui("content").Filling();
        Skip = StoryButtons.Skip();
        // When the bar is full, the button to go on takes its place.
        Progress = Bar.Make("progress", 330, 34, Palette.Merge).Put(0.5f, 0, 0, 66);
        _progress = Progress.Get<Bar>()!;
        Next = StoryButtons.Next(300, _goOn, _leave).Put(0.5f, 0, 0, 80);
        // The page below takes all presses and makes the button move with them: a button that has just appeared would still ignore them.
        Next.Get<ButtonLook>()!.Edge.IsPointerTarget = false;
        Main.PointerDownEvent.AddListener(Next.Button().PointerDownEvent.Invoke);
        Main.PointerUpEvent.AddListener(Next.Button().PointerUpEvent.Invoke);
        Next.SetActive(false);
        CanvasGroup all = new(), content = new();
        var paper = new Panel { Style = Plates.Wash(StoryPage.Paper, StoryPage.Paper), IsPointerTarget = true, GoesBeyondScreen = true };
        var page = SceneObject.Ui("page").With(paper, Main, new ComesWithContent { Content = Content }).Filling()
            .Holding(Content.With(content), Progress, Next, Skip);
        Element = SceneObject.Ui("popup").Filling().With(all, new Animator()
            .State(new AnimationClip(nameof(AnimationNameEnum.Appear), 0.4f)
                .Fade(all, 1, 1).Fade(content, 0, 1, end: 0.6f).Scale(page.Transform, 1.08f, 1, Ease.OutCubic))
            .State(new AnimationClip(nameof(AnimationNameEnum.Hide), 0.5f)
                .Fade(all, 1, 0, Ease.InQuad).Scale(page.Transform, 1, 1.06f, Ease.InQuad))).Holding(page);
    }

    public SceneObject Element { get; }

    /// <summary>Where the story is put.</summary>
    public SceneObject Content { get; }

    /// <summary>A tap anywhere on the page goes on with the story.</summary>
    public ButtonEx Main { get; } = new();

    public SceneObject Skip { get; }
    public SceneObject Progress { get; }
    public SceneObject Next { get; }

    /// <param name="left">What is left of the slide, from 1 to 0.</param>
    public void ShowProgress(float left)
    {
        _progress.Share = 1 - left;
        Progress.SetActive(left > 0);
    }

    /// <param name="isLast">The story ends here.</param>
    public void ShowNext(bool isLast)
    {
        _goOn.SetActive(!isLast);
        _leave.SetActive(isLast);
        Next.SetActive(true);
    }
}

/// <summary>
/// Making the pictures of a comic may take a second. Until then the popup is invisible, and the game stays in view. Only the first comic covers the
/// screen at once: there is no game to be seen yet.
/// </summary>
sealed class ComesWithContent : CanvasGroup
{
    const float Length = 0.2f;

    public required SceneObject Content { get; init; }

    protected override void OnEnabled() => Alpha = GlobalRegs.Regs.Need<IGameplayActivity>().IsVisible ? 0 : 1;

    protected override void OnUpdate(float delta)
    {
        // The frame in which the pictures were taken was long, but counts as a short one.
        if (Content.GetInChildren<CutsceneView>() is not null) Alpha = MathF.Min(1, Alpha + MathF.Min(delta, Length / 2) / Length);
    }
}
