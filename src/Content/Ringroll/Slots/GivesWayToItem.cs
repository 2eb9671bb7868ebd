using Client.Gameplay.Ringroll.Field.Slots;

namespace Content.Ringroll.Slots;

/// <summary>What stands in the middle of a slot vanishes while an item lies there: one could read neither.</summary>
sealed class GivesWayToItem : Component
{
    SceneObject? _item;
    bool _isGone;

    protected override void OnUpdate(float delta)
    {
        _item ??= SceneObject.GetInParents<SlotContainerView>()?.InnerItemContainer.Container.SceneObject;
        bool isGone = _item is { ActiveInTree: true } item && item.Transform.Children.Count > 0;
        if (isGone == _isGone) return;
        _isGone = isGone;
        Transform.ScaleTo(isGone ? 0 : 1, 0.3f).SetEase(isGone ? Ease.InQuad : Ease.OutBack);
    }
}
