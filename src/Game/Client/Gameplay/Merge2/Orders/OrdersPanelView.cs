using Core.Patterns.Mediators;
using Core.Patterns.Pools;

namespace Client.Gameplay.Merge2.Orders;

/// <summary>The row of order cards.</summary>
public sealed class OrdersPanelView : VisibleBaseMediatorComponent
{
    /// <summary>The first one is cloned when more are needed.</summary>
    public required IReadOnlyList<OrderView> OrderViews { get; init; }

    /// <summary>By the order's number.</summary>
    public ILocalPool<int, OrderView> OrderViewPool =>
        field ??= new LocalPool<int, OrderView>(OrderViews, () => OrderViews[0].SceneObject.Clone().Get<OrderView>()!);

    /// <summary>Null when the order has no card.</summary>
    public OrderView? GetOrderView(int orderSequenceIndex) => OrderViewPool.ActiveInstances.GetValueOrDefault(orderSequenceIndex);

    protected override void AfterInit(IMediator mediator, MediatorComponentId? componentId) => OrderViewPool.ReturnAllToPool();
}
