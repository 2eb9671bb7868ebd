using Gameplay.Rewards;
using Services.JsonSerialization;

namespace Client.Gameplay.Merge2.Orders;

/// <summary>The saved orders of the current level.</summary>
public sealed class OrdersData(Dictionary<int, OrderData> activeOrders, int currentOrderIndex)
{
    public OrdersData() : this([], 1) { }

    public event Action? Changed;

    /// <summary>By their number in the level.</summary>
    public Dictionary<int, OrderData> ActiveOrders { get; } = activeOrders;

    /// <summary>The number of the next new order.</summary>
    public int CurrentOrderIndex { get; set; } = currentOrderIndex;

    public void Clear()
    {
        ActiveOrders.Clear();
        CurrentOrderIndex = 1;
        Changed?.Invoke();
    }

    /// <summary>Updates the orders held here from the other copy and removes those that it lacks. New ones are not added.</summary>
    public void Replace(OrdersData newOrders)
    {
        foreach (var (index, order) in ActiveOrders.ToArray())
        {
            if (newOrders.ActiveOrders.TryGetValue(index, out var newOrder)) order.Replace(newOrder);
            else ActiveOrders.Remove(index);
        }
        CurrentOrderIndex = newOrders.CurrentOrderIndex;
        Changed?.Invoke();
    }

    public override string ToString() => $"[next {CurrentOrderIndex}: {string.Join("  |  ", ActiveOrders.Values)}]";
}

/// <summary>One saved order.</summary>
public sealed class OrderData
{
    [JsonMember("customerType")] string _customerType = "";
    [JsonMember("rewardGroup")] string _rewardGroup = "";
    [JsonMember("taken")] bool _taken;

    public OrderData() { }

    public OrderData(int sequenceIndex, CustomerIconTypeEnum icon, OrderInfoConfig info)
    {
        (SequenceIndex, Icon, Todo) = (sequenceIndex, icon, info.Todo);
        (_customerType, _rewardGroup) = (info.CustomerType.ToString(), info.RewardGroup.ToString());
    }

    public event EventHandler<OrderChangeInfo>? Updated;

    public int SequenceIndex { get; private set; }
    public CustomerIconTypeEnum Icon { get; private set; }
    public TodoConfig? Todo { get; private set; }

    /// <summary>The order has been handed in.</summary>
    public bool IsTaken
    {
        get => _taken;
        set
        {
            _taken = value;
            Updated?.Invoke(this, new(OrderChangeTypeEnum.Taken));
        }
    }

    public CustomerIconTypeEnum CustomerType =>
        Enum.TryParse<CustomerIconTypeEnum>(_customerType, out var type) ? type : CustomerIconTypeEnum.boy_free;

    public RewardGroupEnum RewardGroup => Enum.TryParse<RewardGroupEnum>(_rewardGroup, out var group) ? group : RewardGroupEnum.Basic1;

    /// <summary>The description that the order was made from.</summary>
    public OrderInfoConfig OrderInfo => new(CustomerType, Todo, RewardGroup);

    public void Replace(OrderData newOrder)
    {
        Icon = newOrder.Icon;
        if (newOrder._customerType is { Length: > 0 } customer) _customerType = customer;
        if (newOrder.Todo is { } todo) Todo = todo;
        if (newOrder._rewardGroup is { Length: > 0 } group) _rewardGroup = group;
        _taken = newOrder._taken;
        Updated?.Invoke(this, new(OrderChangeTypeEnum.Init));
    }

    public override string ToString() => $"{SequenceIndex}: {string.Join(", ", Todo?.Todos ?? [])} for {RewardGroup}";
}

[JsonByName]
public enum OrderChangeTypeEnum
{
    None = 0,

    /// <summary>It may be ready now, or not any more.</summary>
    Actualize = 1,

    Taken = 2,

    /// <summary>Created or replaced.</summary>
    Init = 3,

    /// <summary>Its card has come.</summary>
    AfterAppearEnd = 4,
}

public readonly record struct OrderChangeInfo(OrderChangeTypeEnum ChangeType);
