using Core.Audio;
using Core.UI;
using Core.UI.Fx;

namespace Client.Gameplay.RoomBuild.Room.Views.Items;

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
