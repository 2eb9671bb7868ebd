using System.Numerics;
using Core.UI;
using Core.UI.Buttons;
using Core.UI.Elements;

namespace Features.Tutorials;

/// <summary>Darkens the whole screen but for one place, and says something about that.</summary>
public interface ITutorialFocusScreenView : ITransformView
{
    void SetInfoText(string info);

    /// <summary>A hand shows that the free place is to be tapped.</summary>
    void SetHandVisible(bool isVisible);

    /// <summary>The free place is a circle.</summary>
    void SetRound(bool isRound);

    /// <param name="coords">The middle of the free place, in pixels of the screen.</param>
    /// <param name="size">In units of the canvas.</param>
    void SetFocusAreaSize(Vector3 coords, Vector2 size);

    /// <param name="action">Runs once, for a tap in the free place, or anywhere after there was time to read. Gets true for the free place.</param>
    void SetCloseButtonAction(Action<bool> action);

    void Dispose();

    /// <summary>The screen can only be tapped when the animation is over.</summary>
    void StartShowAnimation(float duration);

    /// <summary>Makes the screen invisible, but it already blocks every tap.</summary>
    void PreInit();
}

public sealed class TutorialFocusScreenView : SceneBehaviourEx, ITutorialFocusScreenView
{
    /// <summary>An earlier tap beside the free place is ignored: the player can't have read the text yet.</summary>
    const float SecondsToRead = 1.5f;

    Action<bool>? _clickAction;
    Tween? _fade;
    double _readAt;

    public required BaseButtonEx CloseButton { get; init; }
    public required RectTransform FocusArea { get; init; }
    public required RectTransform InfoBubble { get; init; }
    public required RectHoleGraphic Shade { get; init; }
    public required CanvasGroup RootGroup { get; init; }

    // Outputs for the template.
    public EngineEventString InfoText { get; } = new();
    public EngineEvent<bool> HandShown { get; } = new();
    public EngineEvent<bool> RoundShown { get; } = new();

    public void SetInfoText(string info) => InfoText.Invoke(info);
    public void SetHandVisible(bool isVisible) => HandShown.Invoke(isVisible);
    public void SetRound(bool isRound) => RoundShown.Invoke(isRound);

    public void SetFocusAreaSize(Vector3 coords, Vector2 size)
    {
        FocusArea.Position = coords;
        FocusArea.SetSize(size);
        Shade.ForceRefresh();
        bool isBelow = coords.Y >= Screen.Height * 0.5f;
        InfoBubble.Pivot = new(0.5f, isBelow ? 1 : 0);
        InfoBubble.LocalPosition = new(InfoBubble.LocalPosition.X, FocusArea.LocalPosition.Y + (isBelow ? -0.5f : 0.5f) * size.Y, 0);
    }

    public void SetCloseButtonAction(Action<bool> action) => _clickAction = action;
    public void Dispose() => _clickAction = null;

    public void PreInit()
    {
        _fade?.Kill();
        RootGroup.Alpha = 0;
        CloseButton.IsInteractive = false;
    }

    public void StartShowAnimation(float duration)
    {
        _readAt = EngineTime.Now + SecondsToRead;
        _fade = RootGroup.FadeTo(1, duration).From(0).OnComplete(() => CloseButton.IsInteractive = true);
    }

    protected override void OnCreated() => CloseButton.Clicked += () =>
    {
        bool isMeant = FocusArea.ScreenRect.Contains(EngineHost.Current.Input.Pointer);
        if (!isMeant && EngineTime.Now < _readAt) return;
        var action = _clickAction;
        _clickAction = null;
        action?.Invoke(isMeant);
    };
}
