using Gameplay.Rewards;

namespace Client.Gameplay.Merge2.Orders;

/// <summary>An active order while the mode runs.</summary>
public sealed class OrderModel
{
    readonly OrderData _data;
    readonly IM2Activity _activity;

    public OrderModel(OrderData data, IM2Activity activity)
    {
        (_data, _activity) = (data, activity);
        data.Updated += OnDataUpdated;
    }

    public event EventHandler<OrderChangeInfo>? Updated;
    public event Action? Disposed;

    public bool IsDisposed { get; private set; }
    public int OrderSequenceIndex => _data.SequenceIndex;
    public bool IsRewardTaken => _data.IsTaken;
    public string CustomerIconId => _data.Icon.ToString().ToLowerInvariant();
    public M2ContentEnum[]? Todos => Orders.GetOrderTodos(OrderSequenceIndex);
    public List<RewardEntity>? RewardsOrNull => Orders.GetOrderRewardsOrNull(OrderSequenceIndex);
    public bool IsReadyToTakeReward => !IsRewardTaken && Orders.IsReadyToTakeReward(OrderSequenceIndex);

    IMerge2OrdersController Orders => _activity.OrdersController;

    public bool IsTodoReady(int todoIndex) => !IsRewardTaken && Orders.IsTodoReady(OrderSequenceIndex, todoIndex);
    public void Update(OrderChangeInfo change) => Updated?.Invoke(this, change);

    public void Dispose()
    {
        if (IsDisposed) return;
        IsDisposed = true;
        _data.Updated -= OnDataUpdated;
        _activity.ActivityScreenController.View!.OrdersPanelView.OrderViewPool.ReturnToPoolById(OrderSequenceIndex, setLastInHierarchy: true);
        Disposed?.Invoke();
    }

    void OnDataUpdated(object? sender, OrderChangeInfo change) => Update(change);
}

/// <summary>What the row of cards has to take away and to add.</summary>
public readonly record struct OrdersChangeInfo(List<OrderModel> RemovedModels, List<OrderModel> AddedModels);
