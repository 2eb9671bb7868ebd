namespace Client.Gameplay.Merge2.Orders;

/// <summary>The orders of a level that are not left to chance.</summary>
public sealed record M2OrdersLevelConfig
{
    public List<OrderInfoConfig>? MainOrders { get; init; }

    public OrderInfoConfig? GetOrderInfoOrNull(int index) => index >= 0 && index < MainOrders?.Count ? MainOrders[index] : null;
}
