using Core.Animations.State;
using Core.UI;
using Core.UI.Buttons;
using Core.UI.Elements;
using Core.UI.Popups;
using Core.UI.Visibility;
using Gameplay.Currencies.Purchases;

namespace Client.Gameplay.Ringroll.Jail.Screens;

/// <summary>
/// Three panels that take turns: throw, pay, free. The template must put the roll button into the progress panel and the penalty button into the fail
/// panel, because each button is switched on and off with its panel.
/// </summary>
public sealed class JailScreenView : SceneBehaviourEx
{
    const float FillDuration = 1;

    JailScreenViewModel? _viewModel;
    Tween? _filling, _shading;
    float _currentFillValue;

    public required UIViewElement FailView { get; init; }
    public required UIViewElement ProgressView { get; init; }
    public required UIViewElement CompleteView { get; init; }
    public required VisibilityComponent VisibilityComponent { get; init; }
    public required AnimatorProxy CheckmarkAnimator { get; init; }
    public required BaseButtonEx RollButton { get; init; }
    public required PurchaseByStrategyButtonView PenaltyButton { get; init; }
    public required CanvasGroup BackgroundShadowCanvasGroup { get; init; }
    public required IAutoSkipView AutoskipView { get; init; }

    /// <summary>What is filled before the first throw has failed.</summary>
    public float BackgroundFillStartOffset { get; init; } = 0.1f;

    // Outputs for the template.

    /// <summary>What the fee comes to.</summary>
    public EngineEventString FeeInfoChanged { get; } = new();

    /// <summary>The throws that are left, of all.</summary>
    public EngineEventString ElapsedInfoChanged { get; } = new();

    /// <summary>Rises to 1 as the throws are used up.</summary>
    public EngineEventFloat BackgroundPictureFillChanged { get; } = new();

    public EngineEvent BackPictureShown { get; } = new();
    public EngineEvent BackPictureHidden { get; } = new();
    public EngineEvent TriesSwitchStarted { get; } = new();

    public void Init(JailScreenViewModel model)
    {
        RollButton.Clicked += model.RollDices;
        PenaltyButton.Init(model.JailPenaltyButtonViewModel);
        _viewModel = model;
        model.View = this;
        model.VisibilityChanged += OnVisibilityChanged;
        model.Updated += OnUpdated;
    }

    public void SetBackgroundShadowVisible(bool isVisible, float duration)
    {
        float alpha = isVisible ? 1 : 0;
        _shading?.Kill();
        if (duration > 0) _shading = BackgroundShadowCanvasGroup.FadeTo(alpha, duration);
        else BackgroundShadowCanvasGroup.Alpha = alpha;
    }

    public void PlayCheckmarkAnimation(float duration) => CheckmarkAnimator.Play(new AnimationRunParams("Show", duration));

    public void SetBackgroundPictureVisible(bool isVisible) => (isVisible ? BackPictureShown : BackPictureHidden).Invoke();

    void OnVisibilityChanged(VisibilityParams visibility)
    {
        VisibilityComponent.SetVisible(new(visibility));
        if (!visibility.IsVisible) return;
        _filling?.Kill();
        ShowFill(BackgroundFillStartOffset);
        SetBackgroundShadowVisible(false, 0);
        ProgressView.SetInteractable(false);
        FailView.SetInteractable(false);
        CompleteView.SetInteractable(false);
    }

    void OnUpdated()
    {
        int left = _viewModel!.ElapsedTries, total = _viewModel.TotalTries;
        ElapsedInfoChanged.Invoke($"{left}/{total}");

        float start = _currentFillValue;
        float target = BackgroundFillStartOffset + (1 - BackgroundFillStartOffset) * Math.Clamp(1 - (float)left / Math.Max(1, total), 0, 1);
        _filling?.Kill();
        TriesSwitchStarted.Invoke();
        _filling = Tweens.Value(0, 1, FillDuration, share => ShowFill(start + (target - start) * share), this);
    }

    void ShowFill(float value)
    {
        _currentFillValue = value;
        BackgroundPictureFillChanged.Invoke(value);
    }
}
