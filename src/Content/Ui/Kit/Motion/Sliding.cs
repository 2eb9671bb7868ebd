using System.Numerics;
using Core.UI.Screens;
using Core.UI.Visibility;

namespace Content.Ui.Kit;

/// <summary>Parts of a screen that come in from their edges, one after the other, and go out together. What is out is switched off.</summary>
/// <param name="parts">Each part with its way off the screen.</param>
public sealed class Sliding(params (SceneObject Part, Vector2 Away)[] parts) : VisibilityComponent
{
    const float In = 0.45f, Out = 0.3f, Apart = 0.05f;

    readonly Tween?[] _motions = new Tween?[parts.Length];
    Vector2[]? _places;
    bool _isShown = true;

    /// <summary>These parts leave only with the game mode. When the others just make room for a dialog, they stay, but can't be pressed.</summary>
    public bool IsBackdrop { get; init; }

    public bool StandsBehind => IsBackdrop && _isShown;

    /// <summary>
    /// Seconds until the previous screen has nearly gone, as the buttons of both would overlap. A backdrop covers them and need not wait.
    /// </summary>
    float Wait => IsBackdrop ? 0 : 0.2f;

    /// <summary>Lets the parts come and go with a screen. They start hidden, so that they slide in the first time too.</summary>
    public void ComeWith(ActivityScreenView screen)
    {
        SetVisible(new(new(false)));
        screen.EnterStarted.AddListener(() => SetVisible(new(new(true, isAnimated: true))));
        screen.ExitStarted.AddListener(() => SetVisible(new(new(false, isAnimated: true))));
    }

    protected override void DoSetVisible(VisibilityApplyParams visibility)
    {
        var wanted = visibility.VisibilityParams;
        bool isFirst = _places is null;
        _places ??= [.. parts.Select(static part => part.Part.RectTransform!.AnchoredPosition)];
        // Parts that leave ignore presses, which are meant for what comes next.
        foreach (var (part, _) in parts) (part.Get<CanvasGroup>() ?? part.Add(new CanvasGroup())).IsInteractable = wanted.IsVisible;
        if (IsBackdrop && wanted is { IsVisible: false, IsAnimated: false } && !isFirst) return;
        if (wanted.IsAnimated && wanted.IsVisible == _isShown) return;
        _isShown = wanted.IsVisible;
        for (int i = 0; i < parts.Length; i++)
        {
            _motions[i]?.Kill();
            var place = parts[i].Part.RectTransform!;
            var goal = _isShown ? _places[i] : _places[i] + parts[i].Away;
            place.SceneObject.SetActive(_isShown || wanted.IsAnimated);
            if (!wanted.IsAnimated) place.AnchoredPosition = goal;
            // A backdrop that overshoots would let the previous screen show through behind it.
            else if (_isShown) _motions[i] = place.SlideTo(goal, In).SetEase(IsBackdrop ? Ease.OutQuint : Ease.OutBack).SetDelay(Wait + Apart * i);
            else _motions[i] = place.SlideTo(goal, Out).SetEase(Ease.InQuad).OnComplete(() => place.SceneObject.SetActive(false));
        }
    }
}
