using Core.UI.Buttons;
using Core.UI.Localization;
using Core.UI.Popups;

namespace Features.Chapters;

public interface IChaptersPopupView : IPopupView
{
    event Action? CompleteClicked;
    event Action? ReceiveAvailableRewardsClicked;

    /// <summary>The popup is about to appear.</summary>
    void RiseBeforeAppear();

    /// <summary>The popup has appeared.</summary>
    void RiseAfterAppear();
}

/// <summary>The window around a chapter. Not in use yet: it needs an id, and a chapter for <see cref="ChaptersPopupViewModel.Screen"/>.</summary>
public sealed class ChaptersPopupView : PopupView, IChaptersPopupView
{
    public event Action? CompleteClicked;
    public event Action? ReceiveAvailableRewardsClicked;

    public required ChapterScreenView ChapterScreenView { get; init; }
    public required ChapterUnlockPremiumButtonView UnlockPremiumButtonView { get; init; }
    public required BaseButtonEx CloseButtonView { get; init; }
    public BaseButtonEx? BackgroundCloseButton { get; init; }
    public required BaseButtonEx CompleteButtonView { get; init; }
    public required BaseButtonEx GetRewardsButtonView { get; init; }

    // Outputs for the template.
    public EngineEvent BeforeInit { get; } = new();
    public EngineEvent BeforeAppear { get; } = new();

    protected override IEnumerable<BaseButtonEx?> CloseButtons => [CloseButtonView, BackgroundCloseButton];

    public void RiseBeforeAppear() => BeforeAppear.Invoke();
    public void RiseAfterAppear() => ChapterScreenView.SetVisible(true);

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs)
    {
        var (screen, logs) = (new ChapterScreenViewModel(regs), regs.Need<ILogsService>());
        _ = new ChapterScreenPresenter(screen, ChapterScreenView);
        var unlock = new ChapterUnlockPremiumButtonViewModel(logs);
        _ = new ChapterUnlockPremiumButtonPresenter(unlock, UnlockPremiumButtonView, regs.Need<ILocalizationService>());
        screen.ChapterChanged += unlock.OnChapterChanged;
        return new ChaptersPopupViewModel(container, this, screen, logs, regs.Need<IEventBus>());
    }

    protected override void AfterInit(PopupContainerViewModel container)
    {
        BeforeInit.Invoke();
        CompleteButtonView.Clicked += () => CompleteClicked?.Invoke();
        GetRewardsButtonView.Clicked += () => ReceiveAvailableRewardsClicked?.Invoke();
    }
}

public sealed class ChaptersPopupViewModel(
    PopupContainerViewModel container, IChaptersPopupView view, ChapterScreenViewModel screen, ILogsService logsService, IEventBus eventBus)
    : PopupViewModel(container, view, logsService, eventBus)
{
    public ChapterScreenViewModel Screen => screen;

    protected override void InitImpl()
    {
        view.CompleteClicked += screen.TrySwitchChapter;
        view.ReceiveAvailableRewardsClicked += screen.TryReceiveAllAvailableRewards;
        screen.ChapterChanged += change =>
        {
            if (change.NextChapterModel is ChapterModelPlaceholder) Hide();
        };
    }

    protected override void BeforeShowImpl(PopupOpenParams? openParams) => view.RiseBeforeAppear();
    protected override void AfterShowImpl(PopupOpenParams? openParams) => view.RiseAfterAppear();
    protected override void AfterUninit() => screen.Save();
}
