using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Merge2.UIs;
using Services.Configuration;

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

public sealed class M2OrderActions(IM2Activity activity, IProjectConfigService configs, ILogsService logsService) : IM2OrderActions
{
    readonly KeyedConfigProxy<Merge2UIConfig> _config = new(nameof(M2ProjectConfigKeyEnum.M2UIConfig), configs);

    public Dictionary<M2ContentEnum, int> AllNeededBaseItemTypesInCurrentLevel =>
        !activity.LevelConfigProvider.TryGetConfig(activity.CurrentLevelIndex, out _, out _)
            ? []
            : activity.FieldController.AllBlockedContentCounts
                .GroupBy(static item => M2Utils.GetBaseContentType(item.Key), static item => item.Value)
                .Where(static chain => chain.Key != M2ContentEnum.None)
                .ToDictionary(static chain => chain.Key, static chain => chain.Sum());

    public void TryCompleteOrder(int orderSequenceIndex)
    {
        var orders = activity.OrdersController;
        var todos = orders.GetOrderTodos(orderSequenceIndex);
        if (todos is not { Length: > 0 })
        {
            logsService.Warning("[todos= null || todos.Length= 0]");
            return;
        }
        if (orders.IsRewardTaken(orderSequenceIndex)) return;
        if (!GetMatchedCellItems([.. todos.Distinct()], out _))
        {
            logsService.Verbose("[isEnough= false]");
            return;
        }
        var card = activity.ActivityScreenController.View!.OrdersPanelView.GetOrderView(orderSequenceIndex);
        activity.CommandsProcessor.ScheduleCommand(
            new OrderRewardTakeCommand(orderSequenceIndex, card?.GetRewardButton.Transform.Position ?? default, activity));
    }

    public bool GetMatchedCellItems(IReadOnlyList<M2ContentEnum> items, out List<M2CellModel> cells)
    {
        var missing = items.ToList();
        cells = activity.FieldController.AllUnblockedCellsWithContent.FindAll(cell => missing.Remove(cell.ContentId));
        if (missing.Count == 0) return true;
        cells = [];
        return false;
    }

    public void ScheduleRebuildOrderViews(OrdersChangeInfo changeInfo) =>
        activity.CommandsProcessor.ScheduleCommand(new OrdersActualizeViewsCommand(changeInfo, activity, _config.Config));
}
