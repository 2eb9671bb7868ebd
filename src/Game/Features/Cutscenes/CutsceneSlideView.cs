using Core.UI;
using Core.UI.Motion;

namespace Features.Cutscenes;

/// <summary>One slide of a cutscene: plays its descriptions one after the other.</summary>
public sealed class CutsceneSlideView : SceneBehaviourEx
{
    Tween? _tween;

    public bool EnableContainerOnShow { get; init; } = true;

    /// <summary>What the slide consists of.</summary>
    public required Transform Container { get; init; }

    public IReadOnlyList<SlideAnimationDescription> AnimationDescriptions { get; init; } = [];

    public bool IsPlayedToEnd => _tween is not { IsPlaying: true, IsComplete: false };
    public float ProgressNormalized => _tween is { IsPlaying: true } ? _tween.Progress : 1;

    public void Initialize()
    {
        if (EnableContainerOnShow) Container.SceneObject.SetActive(false);
    }

    public void Run(Action callback)
    {
        if (EnableContainerOnShow) Container.SceneObject.SetActive(true);
        _tween?.Kill();
        _tween = null;
        if (AnimationDescriptions.Count == 0)
        {
            callback();
            return;
        }
        var all = new Sequence(this);
        float start = 0;
        foreach (var description in AnimationDescriptions)
        {
            all.Insert(start, description.CreateTween(this));
            start += description.Duration;
        }
        _tween = all.OnComplete(callback);
    }

    /// <summary>Everything jumps to where it ends.</summary>
    public void Stop()
    {
        var tween = _tween;
        _tween = null;
        tween?.Kill(complete: true);
    }

    public void Hide() { }
    public void Dispose() => Stop();
}

/// <summary>Motions that belong together.</summary>
public sealed class SlideAnimationDescription
{
    public IReadOnlyList<SlideSubAnimationDescription> SubAnimations { get; init; } = [];

    /// <summary>Seconds until the next description begins.</summary>
    public float Duration { get; init; } = 1;

    internal Sequence CreateTween(EngineObject owner)
    {
        var all = new Sequence(owner).AppendInterval(Duration);
        foreach (var part in SubAnimations)
            if (part.CreateTween() is { } tween) all.Insert(part.InsertTimeSec, tween);
        return all;
    }
}

public sealed class SlideSubAnimationDescription
{
    /// <summary>Without a preset nothing moves; the time just passes.</summary>
    public SlideAnimationPreset? Preset { get; init; }

    public float InsertTimeSec { get; init; }
    public float DurationSec { get; init; }
    public required Transform Target { get; init; }

    internal Tween? CreateTween() => Preset is null
        ? new Sequence(Target).AppendInterval(DurationSec)
        : TweenLibClientUtils.GetRoomItemAnimationTween(Preset.AnimationType, Target, DurationSec, Preset.Amplitude, Preset.Ease);
}

/// <summary>How something moves, whatever it is.</summary>
public sealed record SlideAnimationPreset(
    TweenLibAnimationTypeEnum AnimationType = TweenLibAnimationTypeEnum.LocalScale_OneToZero, float Amplitude = 0.1f, Ease Ease = Ease.InOutQuad);
