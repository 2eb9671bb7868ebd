using System.Numerics;
using Core.Patterns.Mediators;
using Core.Patterns.Pools;
using Core.UI;
using Core.UI.Elements;
using Core.UI.Texts;

namespace Client.Gameplay.Merge2.Drops;

/// <summary>The stock: one view for each kind of item.</summary>
public sealed class DropsPanelView : VisibleBaseMediatorComponent
{
    /// <summary>The first one is cloned when more are needed.</summary>
    public required IReadOnlyList<DropView> DropViews { get; init; }

    /// <summary>Shown while the stock is empty.</summary>
    public required VisibleBaseMediatorComponent EmptyInfoView { get; init; }

    /// <summary>By item id.</summary>
    public LocalPool<string, DropView> ViewPool => field ??= new(DropViews, () => DropViews[0].SceneObject.Clone().Get<DropView>()!);

    public DropView? GetDropItemView(string dropItemId) => ViewPool.ActiveInstances.GetValueOrDefault(dropItemId);

    /// <summary>The same, but the row scrolls to the item.</summary>
    public DropView? ShowDropItemView(string dropItemId)
    {
        var view = GetDropItemView(dropItemId);
        view?.SceneObject.GetInParents<ScrollArea>()?.Show(view.SceneObject);
        return view;
    }

    protected override void AfterInit(IMediator mediator, MediatorComponentId? componentId) => ViewPool.ReturnAllToPool();
}

public interface IDropView
{
    void Init(IMediator mediator, MediatorComponentId? id);
    void SetIcon(string itemId);
    void SetCount(int count);
    void SetVisible(bool isVisible);
    void PlayDropStart();
}

public sealed class DropView : BaseMediatorComponent, IDropView, IPoolableObject, ITransformView
{
    Tween? _dropStart;

    /// <summary>Swells for a moment in <see cref="PlayDropStart"/>.</summary>
    public required RectTransform Container { get; init; }

    public required DropItemButtonMediatorComponent DropButton { get; init; }
    public required TextProxy CountText { get; init; }
    public required SpriteUpdater SpriteUpdater { get; init; }

    /// <summary>Seconds.</summary>
    public float DropStartDuration { get; init; } = 0.24f;

    /// <summary>On the screen.</summary>
    public Vector3 CenterCoords => Container.Position;

    public void SetIcon(string itemId) => SpriteUpdater.SetSpriteId(itemId);
    public void SetCount(int count) => CountText.SetText($"{count}");
    public void SetVisible(bool isVisible) => SceneObject.SetActive(isVisible);
    public void OnSpawned() => SetVisible(true);
    public void OnReturnToPool() => SetVisible(false);

    /// <summary>Draws attention to the item: its count has changed, or the player needs a hint.</summary>
    public void PlayDropStart() => _dropStart?.Restart();

    protected override void AfterInit(IMediator mediator, MediatorComponentId? componentId) => DropButton.Init(mediator, componentId);

    protected override void OnCreated() => _dropStart = Container.ScaleTo(1.1f, DropStartDuration / 2).From(Vector3.One).SetEase(Ease.OutQuad)
        .SetLoops(2, yoyo: true).KeptWhenDone().Paused();
}

/// <summary>Puts an item from the stock onto the field; its id is the item's.</summary>
public sealed class DropItemButtonMediatorComponent : ButtonMediatorComponent
{
    /// <summary>The player drags the item out of the stock instead of clicking it.</summary>
    public void DrawOut() => Mediator?.Notify(this, new(MediatorCommandType.ButtonHold), ComponentId);
}
