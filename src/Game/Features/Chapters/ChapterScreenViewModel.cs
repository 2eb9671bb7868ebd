using System.Collections;
using Core;
using Core.Animations.State;
using Core.Coroutines;
using Services.Profile;

namespace Features.Chapters;

/// <summary>The chapter that is shown. The progress on the screen follows the actual progress with an animation.</summary>
public sealed class ChapterScreenViewModel
{
    readonly IRegs _regs;
    readonly ProgressDelayedValue _progress;
    readonly ChapterScreenChoreography _choreography;
    float _scrollValue;

    public ChapterScreenViewModel(IRegs regs)
    {
        _regs = regs;
        var coroutines = regs.Need<ICoroutineService>();
        _progress = new(default, coroutines);
        _progress.ValueChanged += progress => ProgressChanged?.Invoke(progress);
        _choreography = new(this, _progress, coroutines);
    }

    public event Action<ChapterModelChangeArg>? ChapterChanged;
    public event Action<Sprite?>? TitlePictureChanged;
    public event Action<ChapterProgressInfo>? ProgressChanged;
    public event Action<float>? ScrollChanged;
    public event Action<ChapterStateArg>? ChapterStateChanged;

    /// <summary>Null until the first one is shown.</summary>
    public IChapterModel? CurrentChapterModel { get; private set; }

    public List<ChapterLevelViewModel> ChapterLevelViewModels { get; private set; } = [];
    public Sprite? TitlePicture { get; private set; }
    public ChapterProgressInfo CurrentProgressInfo => _progress.CurrentValue;
    public float CurrentProgress => CurrentProgressInfo.ProgressNormalized;

    /// <summary>0 at the first level, 1 at the last.</summary>
    public float ScrollValue
    {
        get => _scrollValue;
        set
        {
            _scrollValue = value;
            ScrollChanged?.Invoke(value);
        }
    }

    /// <summary>Only stores the value: the view has already been moved there.</summary>
    public void SetScrollValue(float value) => _scrollValue = value;

    public void ShowChapter(IChapterModel chapter)
    {
        var change = new ChapterModelChangeArg(CurrentChapterModel, chapter);
        CurrentChapterModel = chapter;
        _progress.SetActualValue(chapter.ProgressInfo, isImmediate: true);
        Rebuild(change);
        ChapterChanged?.Invoke(change);
    }

    /// <summary>Moves what is shown to where the player is.</summary>
    public void Actualize() => _choreography.Run();

    public void TryReceiveAllAvailableRewards() => CurrentChapterModel?.TryReceiveAllAvailableChapterLevelRewards();
    public void TryReceiveCurrentChapterRewards() { }
    public void TrySwitchChapter() => CurrentChapterModel?.CompleteChapter();
    public void Save() => _regs.Need<IProfileService>().Save(nameof(SaveProfileLocationEnum.ForceSave), "");

    void Rebuild(ChapterModelChangeArg change)
    {
        var chapter = change.NextChapterModel;
        change.Resubscribe(OnActualProgressChanged, OnChapterStateChanged);
        OnChapterStateChanged(chapter.GetChapterState());
        TitlePicture = null;
        chapter.GetChapterTitlePicture(picture =>
        {
            // The picture may arrive when another chapter is already shown.
            if (chapter != CurrentChapterModel) return;
            TitlePicture = picture;
            TitlePictureChanged?.Invoke(picture);
        });

        ChapterLevelViewModels.ForEach(static level => level.Dispose());
        ChapterLevelViewModels =
        [
            .. (chapter.LevelConfigs ?? []).Take(chapter.LevelsCount)
                .Select(level => new ChapterLevelViewModel(level.Id, level.LevelTypeParsed, chapter, _regs)),
            new(chapter.LevelsCount + 1, LevelTypeEnum.Decor, chapter, _regs),
        ];
    }

    void OnActualProgressChanged(ChapterProgressInfo progress) => _progress.SetActualValue(progress);
    void OnChapterStateChanged(ChapterStateArg state) => ChapterStateChanged?.Invoke(state);
}

public sealed class ProgressDelayedValue(ChapterProgressInfo currentValue, ICoroutineService coroutineService)
    : DelayedValue<ChapterProgressInfo>(currentValue, coroutineService)
{
    protected override ChapterProgressInfo UpdateDelayedValue(ChapterProgressInfo startValue, ChapterProgressInfo targetValue, float step)
    {
        step = Math.Clamp(step, 0, 1);
        return new(
            float.Lerp(startValue.ProgressNormalized, targetValue.ProgressNormalized, step),
            float.Lerp(startValue.LevelProgressNormalized, targetValue.LevelProgressNormalized, step),
            float.Lerp(startValue.SubLevelProgressNormalized, targetValue.SubLevelProgressNormalized, step));
    }
}

/// <summary>Each time the screen appears: first the path scrolls to where the player was, then the bar fills, then the levels change.</summary>
public sealed class ChapterScreenChoreography(ChapterScreenViewModel screen, ProgressDelayedValue progress, ICoroutineService coroutineService)
{
    const float ScrollDuration = 0.5f, ProgressDuration = 1, ScrollTolerance = 0.01f;

    Routine? _routine;

    public void Run()
    {
        coroutineService.StopCoroutine(_routine);
        _routine = coroutineService.StartCoroutine(Steps());
    }

    IEnumerator Steps()
    {
        if (MathF.Abs(screen.ScrollValue - screen.CurrentProgress) >= ScrollTolerance)
            yield return Tweening.FloatFromTo(value => screen.ScrollValue = value, screen.ScrollValue, screen.CurrentProgress, ScrollDuration, Curve.Line);
        yield return progress.StartActualizationAnimation(ProgressDuration);
        foreach (var level in screen.ChapterLevelViewModels.ToArray())
        {
            level.Update(actualize: true);
            yield return null;
        }
    }
}
