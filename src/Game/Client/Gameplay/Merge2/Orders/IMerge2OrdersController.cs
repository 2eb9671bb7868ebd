using Gameplay.Rewards;

namespace Client.Gameplay.Merge2.Orders;

/// <summary>The orders of the current level. They are numbered from 1 in the order in which they come.</summary>
public interface IMerge2OrdersController : IInitializable
{
    /// <summary>The number that the next new order gets.</summary>
    int CurrentOrderIndex { get; }

    int OrdersDoneCount { get; }
    bool HasAnyOrderReady { get; }

    /// <summary>0 when none is.</summary>
    int ReadyOrderIndex { get; }

    event Action? Changed;

    /// <summary>Removes orders that are done and fills up with new ones.</summary>
    void UpdateActiveOrders();

    List<RewardEntity>? GetOrderRewardsOrNull(int orderSequenceIndex);
    M2ContentEnum[]? GetOrderTodos(int orderSequenceIndex);

    /// <summary>Whether every item it asks for lies in an open cell.</summary>
    bool IsReadyToTakeReward(int orderSequenceIndex);

    /// <summary>Has every order look again whether it is ready.</summary>
    void ActualizeOrders();

    void SetOrderCompleted(int orderSequenceIndex);
    bool IsRewardTaken(int orderSequenceIndex);
    bool IsTodoReady(int orderSequenceIndex, int todoIndex);
    void ResetOrders();
}
