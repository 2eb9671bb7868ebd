using Core.UI;
using Core.UI.Buttons;
using Core.UI.Popups;
using Core.UI.Texts;

namespace Features.Feedback;

public sealed record FeedbackPopupId : IPopupId
{
    public string PopupId => "Feedback";
}

public sealed class FeedbackPopupOpenParams : PopupOpenParams;

public enum FeedbackScreenStateEnum
{
    rate = 0,
    write = 1,
}

public sealed class FeedbackPopupViewModel(
    PopupContainerViewModel container, IFeedbackPopupView view, IFeedbackService feedbackService, ILogsService logsService, IEventBus eventBus)
    : PopupViewModel(container, view, logsService, eventBus)
{
    /// <summary>Selects the star of this index, from 0, and confirms the rating.</summary>
    public void Rate(int index)
    {
        SelectRating(index);
        OnRateClicked();
    }

    protected override void InitImpl()
    {
        view.SetRewardInfo(feedbackService.RewardInfo);
        view.SelectedRatingIndexChanged += SelectRating;
        view.RateButtonClicked += OnRateClicked;
        view.SendFeedbackButtonClicked += () =>
        {
            // While the window closes, its buttons still answer.
            if (!IsActive) return;
            feedbackService.SendFeedbackText(view.FeedbackInputFieldText);
            Hide();
        };
    }

    protected override void AfterHideAnimationCompleted(PopupOpenParams openParams) => feedbackService.ReceiveRewards();

    void SelectRating(int index) => feedbackService.Rating = index + 1;

    void OnRateClicked()
    {
        if (feedbackService.IsGoToStorePage)
        {
            feedbackService.RequestNativeRating();
            Hide();
        }
        else
            view.SetState(FeedbackScreenStateEnum.write);
    }
}

public interface IFeedbackPopupView : IPopupView
{
    event Action<int>? SelectedRatingIndexChanged;
    event Action? RateButtonClicked;
    event Action? SendFeedbackButtonClicked;

    string FeedbackInputFieldText { get; }
    void SetRewardInfo(string text);
    void SetState(FeedbackScreenStateEnum state);
}

public sealed class FeedbackScreenView : PopupView, IFeedbackPopupView
{
    public event Action<int>? SelectedRatingIndexChanged;
    public event Action? RateButtonClicked;
    public event Action? SendFeedbackButtonClicked;

    public required BaseButtonEx CloseButton { get; init; }
    public required BaseButtonEx RateButton { get; init; }
    public required BaseButtonEx SendFeedbackButton { get; init; }

    /// <summary>One for each star, in their order.</summary>
    public required IReadOnlyList<BaseButtonEx> Buttons { get; init; }

    public required InputField InputField { get; init; }
    public required TextProxy RewardTextView { get; init; }

    /// <summary>Hidden until the player selects a star.</summary>
    public required SceneObject ElementsRoot { get; init; }

    // Outputs for the template.
    public EngineEventInt StarsChanged { get; } = new();
    public EngineEventBool WritingChanged { get; } = new();

    public string FeedbackInputFieldText => InputField.Text;

    protected override IEnumerable<BaseButtonEx?> CloseButtons => [CloseButton];

    public void SetRewardInfo(string text) => RewardTextView.SetText(text);
    public void SetState(FeedbackScreenStateEnum state) => WritingChanged.Invoke(state == FeedbackScreenStateEnum.write);
    public void SelectInputField() => InputField.Focus();

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs) =>
        new FeedbackPopupViewModel(container, this, regs.Need<IFeedbackService>(), regs.Need<ILogsService>(), regs.Need<IEventBus>());

    protected override void AfterInit(PopupContainerViewModel container)
    {
        RateButton.Clicked += () => RateButtonClicked?.Invoke();
        SendFeedbackButton.Clicked += () => SendFeedbackButtonClicked?.Invoke();
        foreach (var (star, button) in Buttons.Index()) button.Clicked += () => OnStarClicked(star);
    }

    protected override void DoBeforeShow(PopupOpenParams? openParams)
    {
        SetState(FeedbackScreenStateEnum.rate);
        ElementsRoot.SetActive(false);
        StarsChanged.Invoke(0);
    }

    void OnStarClicked(int index)
    {
        ElementsRoot.SetActive(true);
        StarsChanged.Invoke(index + 1);
        SelectedRatingIndexChanged?.Invoke(index);
    }
}
