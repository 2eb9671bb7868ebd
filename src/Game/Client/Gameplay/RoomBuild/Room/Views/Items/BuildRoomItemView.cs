using System.Numerics;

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
    /// <summary>They follow one another while the item comes, and go before it.</summary>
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
