using Core.Patterns.Mediators;
using Core.Patterns.Pools;
using Core.UI;

namespace Client.Gameplay.Merge2.Orders;

/// <summary>The row of order cards.</summary>
public sealed class OrdersPanelView : VisibleBaseMediatorComponent
{
    /// <summary>The first one is also the model for more.</summary>
    public required IReadOnlyList<OrderView> OrderViews { get; init; }

    /// <summary>By the order's number.</summary>
    public ILocalPool<int, OrderView> OrderViewPool => field ??= new LocalPool<int, OrderView>(OrderViews);
}

/// <summary>One order card.</summary>
public sealed class OrderView : BaseMediatorComponent, IPoolableObject, ITransformView
{
    public void OnSpawned() => SceneObject.SetActive(true);
    public void OnReturnToPool() => SceneObject.SetActive(false);
}

/// <summary>Hands an order in; its id is the order's number.</summary>
public sealed class GetOrderRewardButtonMediatorComponent : ButtonMediatorComponent;
