using Core.UI;
using Core.UI.Localization;
using Core.Utilities;

namespace Features.Chapters;

public interface IChapterScreenView
{
    event Action<bool>? VisibilityChanged;
    event Action<float>? ScrollViewPositionChanged;

    void RebuildChapter(IChapterModel chapterModel, ChapterPrizeViewModel chapterPrizeViewModel, List<ChapterLevelViewModel> chapterLevelViewModels);
    void SetProgress(ChapterProgressInfo progressInfo);
    void SetScroll(float normalizedScroll);
    void SetChapterState(ChapterStateArg arg);
    void SetChapterTitlePicture(Sprite? picture);
    void SetVisible(bool isVisible);
}

/// <summary>A chapter: title and picture, progress, and the path of its levels.</summary>
public sealed class ChapterScreenView : SceneBehaviourEx, IChapterScreenView
{
    float? _itemWidth;

    public event Action<bool>? VisibilityChanged;
    public event Action<float>? ScrollViewPositionChanged;

    /// <summary>The tile that the levels are cloned from. It is never seen itself.</summary>
    public required ChapterLevelView LevelTemplate { get; init; }

    public required ChapterPrizeView ChapterPrize { get; init; }

    /// <summary>Key of a text in which "{0}" stands for the chapter's number.</summary>
    public required string ChapterIndexLayout { get; init; }

    // Outputs for the template.
    public EngineEvent BecameVisible { get; } = new();
    public EngineEvent BecameHidden { get; } = new();

    /// <summary>With the name of a <see cref="ChapterStateEnum"/> value in lower case.</summary>
    public EngineEventString StateChanged { get; } = new();

    public EngineEventString ChapterTitleTextChanged { get; } = new();
    public EngineEventString ChapterNumberTextChanged { get; } = new();
    public EngineEvent<Sprite?> ChapterTitlePictureChanged { get; } = new();
    public EngineEvent ChapterTitlePictureAvailable { get; } = new();
    public EngineEvent ChapterTitlePictureUnavailable { get; } = new();
    public EngineEventFloat ScrollUpdatedExternally { get; } = new();
    public EngineEventFloat NormalizedProgressChanged { get; } = new();

    public void RebuildChapter(IChapterModel chapterModel, ChapterPrizeViewModel chapterPrizeViewModel, List<ChapterLevelViewModel> chapterLevelViewModels)
    {
        string layout = GlobalRegs.Regs.Need<ILocalizationService>().Get(ChapterIndexLayout);
        ChapterNumberTextChanged.Invoke(layout.FormatSafely(chapterModel.ChapterIndex));
        ChapterTitleTextChanged.Invoke(chapterModel.ChapterTitle);
        ChapterPrize.Init(chapterPrizeViewModel);
        chapterLevelViewModels.ForEach(AddTile);
    }

    public void SetProgress(ChapterProgressInfo progressInfo) => NormalizedProgressChanged.Invoke(progressInfo.ProgressNormalized);
    public void SetScroll(float normalizedScroll) => ScrollUpdatedExternally.Invoke(normalizedScroll);
    public void SetChapterState(ChapterStateArg arg) => StateChanged.Invoke(arg.ChapterStateEnum.ToString().ToLowerInvariant());

    public void SetChapterTitlePicture(Sprite? picture)
    {
        (picture is null ? ChapterTitlePictureUnavailable : ChapterTitlePictureAvailable).Invoke();
        ChapterTitlePictureChanged.Invoke(picture);
    }

    public void SetVisible(bool isVisible)
    {
        (isVisible ? BecameVisible : BecameHidden).Invoke();
        VisibilityChanged?.Invoke(isVisible);
    }

    /// <summary>For the template to call when the path has been scrolled, from 0 to 1.</summary>
    public void OnScrolled(float normalizedScroll) => ScrollViewPositionChanged?.Invoke(normalizedScroll);

    void AddTile(ChapterLevelViewModel level)
    {
        _itemWidth ??= LevelTemplate.RectTransform!.Size.X;
        var tile = LevelTemplate.SceneObject.Clone().Get<ChapterLevelView>()!;
        level.View = tile;
        tile.Init(level, _itemWidth.Value);
    }
}

/// <summary>Lets the screen follow its view model.</summary>
public sealed class ChapterScreenPresenter
{
    readonly ChapterScreenViewModel _viewModel;
    readonly IChapterScreenView _view;

    public ChapterScreenPresenter(ChapterScreenViewModel viewModel, IChapterScreenView view)
    {
        (_viewModel, _view) = (viewModel, view);
        viewModel.ProgressChanged += view.SetProgress;
        viewModel.TitlePictureChanged += view.SetChapterTitlePicture;
        viewModel.ScrollChanged += view.SetScroll;
        viewModel.ChapterStateChanged += view.SetChapterState;
        viewModel.ChapterChanged += OnChapterChanged;
        view.ScrollViewPositionChanged += viewModel.SetScrollValue;
        view.VisibilityChanged += OnVisibilityChanged;
        view.SetChapterTitlePicture(viewModel.TitlePicture);
        view.SetProgress(viewModel.CurrentProgressInfo);
    }

    void OnVisibilityChanged(bool isVisible)
    {
        if (isVisible) _viewModel.Actualize();
    }

    void OnChapterChanged(ChapterModelChangeArg change)
    {
        if (change.NextChapterModel is ChapterModelPlaceholder) return;
        _view.SetProgress(change.NextChapterModel.ProgressInfo);
        _view.RebuildChapter(change.NextChapterModel, new(_viewModel.TryReceiveCurrentChapterRewards), _viewModel.ChapterLevelViewModels);
    }
}
