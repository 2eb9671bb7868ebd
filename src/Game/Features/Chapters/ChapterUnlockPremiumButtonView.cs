using Core.UI;
using Core.UI.Buttons;
using Core.UI.Localization;

namespace Features.Chapters;

/// <summary>Shows whether the chapter's premium pass is on, and unlocks it.</summary>
public sealed class ChapterUnlockPremiumButtonViewModel(ILogsService logsService)
{
    IChapterModel? _chapter;

    public event Action? StateChanged;

    public PremiumButtonStateEnum State => _chapter is { IsChapterPassOn: true } ? PremiumButtonStateEnum.Unlocked : PremiumButtonStateEnum.Locked;

    public void OnChapterChanged(ChapterModelChangeArg change)
    {
        _chapter = change.NextChapterModel;
        change.Resubscribe(premiumChanged: OnPassStateChanged);
        StateChanged?.Invoke();
    }

    public void TryUnlock()
    {
        logsService.Verbose($"{_chapter?.ChapterIndex}");
        if (State == PremiumButtonStateEnum.Locked) _chapter?.PurchasePremium(new());
    }

    void OnPassStateChanged(bool isOn) => StateChanged?.Invoke();
}

public interface IChapterUnlockPremiumButtonView
{
    event Action? Clicked;

    void SetInfo(string priceInfo);
    void UpdateState(PremiumButtonStateEnum state);
}

public sealed class ChapterUnlockPremiumButtonView : SceneBehaviourEx, IChapterUnlockPremiumButtonView
{
    public event Action? Clicked { add => Button.Clicked += value; remove => Button.Clicked -= value; }

    public required BaseButtonEx Button { get; init; }

    // Outputs for the template.

    /// <summary>With the name of a <see cref="PremiumButtonStateEnum"/> value in lower case.</summary>
    public EngineEventString StateChanged { get; } = new();

    public EngineEventString PriceInfoChanged { get; } = new();

    public void SetInfo(string priceInfo) => PriceInfoChanged.Invoke(priceInfo);
    public void UpdateState(PremiumButtonStateEnum state) => StateChanged.Invoke(state.ToString().ToLowerInvariant());
}

public sealed class ChapterUnlockPremiumButtonPresenter
{
    const string Title = "CHAPTER_UNLOCK";

    readonly ChapterUnlockPremiumButtonViewModel _viewModel;
    readonly IChapterUnlockPremiumButtonView _view;
    readonly ILocalizationService _localizationService;

    public ChapterUnlockPremiumButtonPresenter(
        ChapterUnlockPremiumButtonViewModel viewModel, IChapterUnlockPremiumButtonView view, ILocalizationService localizationService)
    {
        (_viewModel, _view, _localizationService) = (viewModel, view, localizationService);
        viewModel.StateChanged += Redraw;
        view.Clicked += viewModel.TryUnlock;
        Redraw();
    }

    void Redraw()
    {
        // Chapters have no price that could be shown here.
        _view.SetInfo(_localizationService.Get(Title));
        _view.UpdateState(_viewModel.State);
    }
}
