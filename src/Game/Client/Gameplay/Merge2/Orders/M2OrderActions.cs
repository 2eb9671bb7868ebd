using Client.Gameplay.Merge2.Merge2Field;

namespace Client.Gameplay.Merge2.Orders;

/// <summary>Orders and the field together.</summary>
public interface IM2OrderActions
{
    /// <summary>How many items still lie under blocks, by the first item of their chain.</summary>
    Dictionary<M2ContentEnum, int> AllNeededBaseItemTypesInCurrentLevel { get; }

    void TryCompleteOrder(int orderSequenceIndex);

    /// <summary>Finds an open cell for every item; false, and no cells, when one is missing.</summary>
    bool GetMatchedCellItems(IReadOnlyList<M2ContentEnum> items, out List<M2CellModel> cells);

    void ScheduleRebuildOrderViews(OrdersChangeInfo changeInfo);
}

public sealed class M2OrderActions(IM2Activity activity) : IM2OrderActions
{
    public Dictionary<M2ContentEnum, int> AllNeededBaseItemTypesInCurrentLevel => throw new NotImplementedException($"{activity}");
    public void TryCompleteOrder(int orderSequenceIndex) => throw new NotImplementedException();
    public bool GetMatchedCellItems(IReadOnlyList<M2ContentEnum> items, out List<M2CellModel> cells) => throw new NotImplementedException();
    public void ScheduleRebuildOrderViews(OrdersChangeInfo changeInfo) => throw new NotImplementedException();
}
