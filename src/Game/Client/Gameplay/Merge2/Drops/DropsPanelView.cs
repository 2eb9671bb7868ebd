using Core.Patterns.Mediators;
using Core.Patterns.Pools;
using Core.UI;
using Core.UI.Texts;

namespace Client.Gameplay.Merge2.Drops;

/// <summary>The stock: one view for each kind of item.</summary>
public sealed class DropsPanelView : VisibleBaseMediatorComponent
{
    /// <summary>The first one is also the model for more.</summary>
    public required IReadOnlyList<DropView> DropViews { get; init; }

    /// <summary>By item id.</summary>
    public ILocalPool<string, DropView> ViewPool => field ??= new LocalPool<string, DropView>(DropViews);
}

public interface IDropView
{
    void Init(IMediator mediator, MediatorComponentId? id);
    void SetIcon(string itemId);
    void SetCount(int count);
    void SetVisible(bool isVisible);
}

public sealed class DropView : BaseMediatorComponent, IDropView, IPoolableObject, ITransformView
{
    public required DropItemButtonMediatorComponent DropButton { get; init; }
    public required TextProxy CountText { get; init; }

    public void SetIcon(string itemId) { }
    public void SetCount(int count) => CountText.SetText($"{count}");
    public void SetVisible(bool isVisible) => SceneObject.SetActive(isVisible);
    public void OnSpawned() => SetVisible(true);
    public void OnReturnToPool() => SetVisible(false);

    protected override void AfterInit(IMediator mediator, MediatorComponentId? componentId) => DropButton.Init(mediator, componentId);
}

/// <summary>Puts an item from the stock onto the field; its id is the item's.</summary>
public sealed class DropItemButtonMediatorComponent : ButtonMediatorComponent;
