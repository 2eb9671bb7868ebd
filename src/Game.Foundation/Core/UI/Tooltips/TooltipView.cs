using System.Numerics;
using Core.Animations.State;

namespace Core.UI.Tooltips;

public interface ITooltipView : ITransformView
{
    bool IsVisible { get; }

    /// <param name="size">The size at which it is shown; it may differ from the requested one.</param>
    /// <param name="canvasPosition">In units of the canvas, from its lower left corner.</param>
    /// <param name="ended">Run with the view's scene object when its time is up.</param>
    void Show(TooltipShowParams args, float size, Vector2 canvasPosition, OneTimeCallback<SceneObject> ended);

    void Hide();
}

/// <summary>
/// A tooltip of any kind. Its whole life is one animation, stretched to the duration: when that is over the view vanishes at once, so the
/// animation itself has to fade it out.
/// </summary>
public abstract class TooltipView : SceneBehaviourEx, ITooltipView
{
    OneTimeCallback<SceneObject>? _ended;
    TooltipShowParams? _args;
    double _endTime = -1;

    /// <summary>The one on the same object, unless the template sets another.</summary>
    public AnimatorProxy? Animator { get => field ??= SceneObject.Get<AnimatorProxy>(); init; }

    public string ShowAnimationName { get; init; } = "show";
    public string HideAnimationName { get; init; } = "hide";

    /// <summary>For the template: the size along each axis.</summary>
    public EngineEventVector3 SizeChanged { get; } = new();

    public bool IsVisible { get; private set; }

    public void Show(TooltipShowParams args, float size, Vector2 canvasPosition, OneTimeCallback<SceneObject> ended)
    {
        (IsVisible, _args, _ended) = (true, args, ended);
        RectTransform!.AnchoredPosition = canvasPosition;
        SizeChanged.Invoke(new(size));
        float duration = GetDuration();
        Animator?.Play(new AnimationRunParams(ShowAnimationName, duration));
        _endTime = EngineTime.Now + duration;
        args.TooltipStart();
        AfterTooltipShow(args);
    }

    public void Hide()
    {
        IsVisible = false;
        _args?.TooltipEnd();
        Animator?.Play(HideAnimationName);
    }

    /// <summary>Seconds.</summary>
    protected virtual float GetDuration() => _args?.Duration ?? 0;

    protected virtual void AfterTooltipShow(TooltipShowParams args) { }

    protected override void OnUpdate(float delta)
    {
        if (_endTime < 0 || EngineTime.Now < _endTime) return;
        _endTime = -1;
        IsVisible = false;
        _ended?.Invoke(SceneObject);
    }
}

public sealed class TextOnlyTooltipView : TooltipView
{
    public EngineEventString TextUpdated { get; } = new();

    protected override void AfterTooltipShow(TooltipShowParams args)
    {
        if (args is TextOnlyTooltipShowParams text) TextUpdated.Invoke(text.Text);
    }
}

public sealed class SpriteOnlyTooltipView : TooltipView
{
    public EngineEventString SpriteNameUpdated { get; } = new();

    protected override void AfterTooltipShow(TooltipShowParams args)
    {
        if (args is SpriteOnlyTooltipShowParams sprite) SpriteNameUpdated.Invoke(sprite.SpriteName);
    }
}

public sealed class AnimationOnlyTooltipView : TooltipView;
