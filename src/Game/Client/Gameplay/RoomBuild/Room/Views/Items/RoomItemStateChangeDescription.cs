using System.Numerics;
using Core.Audio;
using Core.UI.Fx;
using Core.UI.Motion;

namespace Client.Gameplay.RoomBuild.Room.Views.Items;

public enum RoomItemChangeEnum
{
    Appear = 1,
    Hide = 2,
}

/// <summary>How an item, or a part of one, comes or goes: a motion, an effect and a sound.</summary>
public sealed record RoomItemStateChangeDescription(RoomItemChangeEnum ChangeType)
{
    public Ease Ease { get; init; } = Ease.InOutQuad;

    /// <summary>Seconds of the motion.</summary>
    public float Duration { get; init; } = 0.5f;

    /// <summary>How far, or how large: see the kinds of motion.</summary>
    public float Amplitude { get; init; } = 0.1f;

    /// <summary>Seconds until the effect and the sound.</summary>
    public float FxDelay { get; init; }

    public float FxSize { get; init; }
    public string? FxId { get; init; }
    public string? SfxId { get; init; }
    public TweenLibAnimationTypeEnum AnimationType { get; init; } = TweenLibAnimationTypeEnum.LocalScale_OneToZero;

    /// <summary>The change, not begun yet. Effect and sound are left out while the room is only being shown.</summary>
    public Tween GetTween(Transform target, RoomItemFxParams fxArgs, IAudioService? audioService, RoomItemChangeSourceEnum source)
    {
        var sequence = new Sequence(target).KeptWhenDone().Paused();
        if (TweenLibClientUtils.GetRoomItemAnimationTween(AnimationType, target, Duration, Amplitude, Ease) is { } motion) sequence.Append(motion);
        return sequence.InsertCallback(FxDelay, () =>
        {
            if (target.Exists()) fxArgs.FxProxy?.Play(new(fxArgs.Point.Position, new Vector3(fxArgs.FxSizeMultiplier * FxSize)));
            if (source != RoomItemChangeSourceEnum.Init && !string.IsNullOrEmpty(SfxId)) audioService?.PlaySound(SfxId);
        });
    }
}

/// <param name="Source">Why the item changes.</param>
/// <param name="Duration">Seconds over which the parts follow one another.</param>
public readonly record struct RoomItemChangeParams(RoomItemChangeSourceEnum Source, float Duration);

/// <param name="FxProxy">Null for no effect.</param>
/// <param name="FxSizeMultiplier">Of this item.</param>
/// <param name="Point">Where it plays.</param>
public readonly record struct RoomItemFxParams(FxProxy? FxProxy, float FxSizeMultiplier, Transform Point);
