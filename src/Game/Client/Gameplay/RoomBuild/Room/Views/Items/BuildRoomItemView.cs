using System.Numerics;
using Core.Audio;
using Core.UI;
using Core.UI.Motion;

namespace Client.Gameplay.RoomBuild.Room.Views.Items;

/// <summary>One look of an item: broken or built.</summary>
public interface IRoomItemView
{
    void Init(Transform parent);
    Tween? GetAppearSequence(RoomItemChangeParams args);
    Tween? HideSequence(RoomItemChangeParams args);
    void Dispose();
}

public sealed class BuildRoomItemView : BaseRoomItemView, IRoomItemView
{
    /// <summary>Parts of the item that appear one after the other, and disappear before the item itself.</summary>
    public IReadOnlyList<RoomItemSubView> SubItemViews { get; init; } = [];

    public void Init(Transform parent)
    {
        SetParent(parent);
        SetPosition(Vector3.Zero);
        SetLocalRotation(Quaternion.Identity);
        Transform.LocalScale = Vector3.One;
    }

    public void Dispose() { }

    protected override Tween? CreateItemStateChangeTween(RoomItemStateChangeDescription? info, RoomItemChangeParams args)
    {
        var whole = base.CreateItemStateChangeTween(info, args);
        if (info is null || whole is null || SubItemViews.Count == 0) return whole;

        var sequence = new Sequence(Transform).KeptWhenDone();
        if (info.ChangeType == RoomItemChangeEnum.Appear) sequence.Append(whole);
        sequence.AppendInterval(info.Duration + args.Duration);
        if (info.ChangeType == RoomItemChangeEnum.Hide) sequence.Append(whole);
        for (int i = 0; i < SubItemViews.Count; i++)
            if (SubItemViews[i].GetChangeTween(info.ChangeType, args) is { } part) sequence.Insert((float)i / SubItemViews.Count * args.Duration, part);
        return sequence;
    }
}

/// <summary>Something in a room that comes and goes in its own way.</summary>
public abstract class BaseRoomItemView : SceneBehaviourEx
{
    public float FxSizeMult { get; init; } = 1;

    /// <summary>Where effects play, if not at what moves.</summary>
    public Transform? FxPoint { get; init; }

    /// <summary>What moves, if not the whole object.</summary>
    public Transform? Point { get; init; }

    public RoomItemStateChangeDescription? AppearInfo { get; init; }
    public RoomItemStateChangeDescription? HideInfo { get; init; }

    IFxService? FxService => field ??= GlobalRegs.Regs.Resolve<IFxService>();
    IAudioService? AudioService => field ??= GlobalRegs.Regs.Resolve<IAudioService>();

    /// <summary>Null when it just appears.</summary>
    public Tween? GetAppearSequence(RoomItemChangeParams args) => CreateItemStateChangeTween(AppearInfo, args);

    /// <summary>Null when it just vanishes.</summary>
    public Tween? HideSequence(RoomItemChangeParams args) => CreateItemStateChangeTween(HideInfo, args);

    protected virtual Tween? CreateItemStateChangeTween(RoomItemStateChangeDescription? info, RoomItemChangeParams args)
    {
        var target = Point ?? Transform;
        return info?.GetTween(target, new(GetFx(info, args.Source), FxSizeMult, FxPoint ?? target), AudioService, args.Source);
    }

    FxProxy? GetFx(RoomItemStateChangeDescription info, RoomItemChangeSourceEnum source) =>
        source == RoomItemChangeSourceEnum.Init || string.IsNullOrEmpty(info.FxId) ? null : FxService?.GetFx(info.FxId);
}

/// <summary>A part of an item that follows with its own motion.</summary>
public sealed class RoomItemSubView : BaseRoomItemView
{
    public Tween? GetChangeTween(RoomItemChangeEnum changeType, RoomItemChangeParams args) => changeType switch
    {
        RoomItemChangeEnum.Appear => GetAppearSequence(args),
        RoomItemChangeEnum.Hide => HideSequence(args),
        _ => null,
    };
}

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

    /// <summary>Creates the motion without starting it. Effect and sound are left out when the room is only being set up.</summary>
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
