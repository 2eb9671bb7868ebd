using System.Numerics;
using Core.Animations.State;
using Core.UI;
using Core.UI.Buttons;
using Core.UI.Localization;
using Core.UI.Popups;

namespace Features.Dialogs;

public interface IDialogPopupView : IPopupView
{
    event Action? MainButtonClicked;

    /// <param name="actorView">Null leaves the place empty.</param>
    void SetActorView(IDialogActorView? actorView, DialogActorSideEnum side);

    void SetDialogTitle(bool isVisible, string text);
    void SetDialogMessage(bool isVisible, string text);
}

public sealed class DialogPopupView : PopupView, IDialogPopupView
{
    const string ActorLabel = "dialog_actor_view";

    public event Action? MainButtonClicked;

    public required BaseButtonEx SkipButton { get; init; }
    public required BaseButtonEx MainButton { get; init; }

    /// <summary>Receives the figure.</summary>
    public required Transform ActorViewParent { get; init; }

    /// <summary>Its order among its siblings decides on which side the figure stands.</summary>
    public required Transform ActorViewContainer { get; init; }

    // Outputs for the template.
    public EngineEvent TitleShown { get; } = new();
    public EngineEvent TitleHidden { get; } = new();
    public EngineEventString TitleUpdated { get; } = new();
    public EngineEvent MessageShown { get; } = new();
    public EngineEvent MessageHidden { get; } = new();
    public EngineEventString MessageUpdated { get; } = new();

    protected override IEnumerable<BaseButtonEx?> CloseButtons => [SkipButton];

    public void SetActorView(IDialogActorView? actorView, DialogActorSideEnum side)
    {
        if (actorView?.ThisRectTransform is { } figure)
        {
            figure.SetParent(ActorViewParent);
            figure.LocalScale = Vector3.One;
            figure.AnchoredPosition = figure.SizeDelta = Vector2.Zero;
        }
        ActorViewContainer.SiblingIndex = side == DialogActorSideEnum.Right ? 1 : 0;
    }

    public void SetDialogTitle(bool isVisible, string text) => Tell(isVisible, text, TitleShown, TitleHidden, TitleUpdated);
    public void SetDialogMessage(bool isVisible, string text) => Tell(isVisible, text, MessageShown, MessageHidden, MessageUpdated);

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs)
    {
        var logs = regs.Need<ILogsService>();
        var figures = regs.TemplatesPool(logs, ActorLabel);
        var config = regs.Config<DialogsConfig>(DialogsProjectConfigKeyEnum.Dialogs);
        return new DialogPopupViewModel(
            container, this, config, figures, regs.Need<IEngineLifecycle>(), regs.Need<ILocalizationService>(), logs, regs.Need<IEventBus>());
    }

    protected override void AfterInit(PopupContainerViewModel container) => MainButton.Clicked += () => MainButtonClicked?.Invoke();
    protected override void DoBeforeShow(PopupOpenParams? openParams) => SetInteractive(false);
    protected override void AfterAppearAnimationCompleted() => SetInteractive(true);

    void SetInteractive(bool isInteractive) => SkipButton.IsInteractive = MainButton.IsInteractive = isInteractive;

    static void Tell(bool isVisible, string text, EngineEvent shown, EngineEvent hidden, EngineEventString updated)
    {
        if (!isVisible)
        {
            hidden.Invoke();
            return;
        }
        shown.Invoke();
        updated.Invoke(text);
    }
}

public interface IDialogActorView : ITransformView
{
    void SetEmotion(ActorEmotionEnum emotion);
}

/// <summary>A speaking figure, with an animator state for each emotion.</summary>
public sealed class DialogActorView : SceneBehaviourEx, IDialogActorView
{
    public required AnimatorProxy Animator { get; init; }

    public void SetEmotion(ActorEmotionEnum emotion) => Animator.Play(emotion.ToString().ToLowerInvariant());
}
