using Core.UI;
using Services.JsonSerialization;

namespace Features.Cutscenes;

/// <summary>
/// Plays the slides of a cutscene. Each call of <see cref="ChangeIndex"/> ends the motion of the present slide, or goes on to the next one when it is over.
/// </summary>
public sealed class CutsceneView : SceneBehaviourEx
{
    Action? _onComplete;

    public required IReadOnlyList<CutsceneSlideView> Slides { get; init; }

    public event Action? FrameTicked;

    /// <summary>With the index of the slide that begins.</summary>
    public event Action<int>? SlideSwitched;

    public CutsceneViewStateEnum ViewState { get; private set; }
    public int ActiveSlideIndex { get; private set; } = -1;
    public CutsceneSlideView? ActiveSlide => Slides.ElementAtOrDefault(ActiveSlideIndex);
    public bool IsAtLastSlide => ActiveSlideIndex == Slides.Count - 1;
    public float CurrentSlideProgressNormalized => ActiveSlide?.ProgressNormalized ?? 1;

    /// <summary>Back to the empty page, also after an earlier showing.</summary>
    public void Init()
    {
        foreach (var slide in Slides) slide.Initialize();
        (ActiveSlideIndex, ViewState, _onComplete) = (-1, CutsceneViewStateEnum.Uninited, null);
    }

    public void StartCutscene(Action onComplete)
    {
        _onComplete = onComplete;
        ChangeIndex(1);
    }

    public void TrySwitchToNextSlide() => ChangeIndex(1);

    public void ChangeIndex(int delta)
    {
        // A second tap in the same frame must not pass over a slide.
        if (ViewState == CutsceneViewStateEnum.SwitchEntered) return;
        if (ActiveSlide is { IsPlayedToEnd: false })
        {
            ViewState = CutsceneViewStateEnum.SkipSlideEntered;
            return;
        }
        ActiveSlideIndex += delta;
        if (ActiveSlideIndex < Slides.Count) ViewState = CutsceneViewStateEnum.SwitchEntered;
        else if (ViewState != CutsceneViewStateEnum.Done) ViewState = CutsceneViewStateEnum.CompletedEntered;
    }

    public void SetState(CutsceneViewStateEnum state) => ViewState = state;

    public void Hide()
    {
        var onComplete = _onComplete;
        _onComplete = null;
        onComplete?.Invoke();
    }

    public void Dispose()
    {
        foreach (var slide in Slides) slide.Dispose();
        ViewState = CutsceneViewStateEnum.Disposed;
    }

    protected override void OnUpdate(float delta)
    {
        switch (ViewState)
        {
            case CutsceneViewStateEnum.SwitchEntered:
                BeginSlide();
                break;
            case CutsceneViewStateEnum.SkipSlideEntered:
                ActiveSlide?.Stop();
                ViewState = CutsceneViewStateEnum.SwitchCompleted;
                break;
            case CutsceneViewStateEnum.CompletedEntered:
                ViewState = CutsceneViewStateEnum.Done;
                Hide();
                return;
            case CutsceneViewStateEnum.Done or CutsceneViewStateEnum.Disposed:
                return;
        }
        FrameTicked?.Invoke();
    }

    void BeginSlide()
    {
        Slides.ElementAtOrDefault(ActiveSlideIndex - 1)?.Stop();
        SlideSwitched?.Invoke(ActiveSlideIndex);
        ViewState = CutsceneViewStateEnum.SwitchRunning;
        ActiveSlide!.Run(() => ViewState = CutsceneViewStateEnum.SwitchCompleted);
    }
}

[JsonByName]
public enum CutsceneViewStateEnum
{
    Uninited = 0,

    /// <summary>A slide begins in the next frame.</summary>
    SwitchEntered = 1,

    SwitchRunning = 2,

    /// <summary>The slide is over and waits for the player.</summary>
    SwitchCompleted = 3,

    /// <summary>The motion jumps to its end in the next frame.</summary>
    SkipSlideEntered = 4,

    /// <summary>The last slide is over. The caller is told in the next frame.</summary>
    CompletedEntered = 5,

    Done = 6,
    Disposed = 7,
}
