using Client.Gameplay.Merge2.CellCommands;
using Core;
using Core.Probabilities;
using Core.RandomValues;
using Core.Utilities;
using Gameplay.Rewards;
using Services.Configuration;

namespace Client.Gameplay.Merge2.Orders;

/// <summary>The orders of the current level. They are numbered from 1 in the order in which they come.</summary>
public interface IMerge2OrdersController : IInitializable
{
    /// <summary>The number that the next new order gets.</summary>
    int CurrentOrderIndex { get; }

    int OrdersDoneCount { get; }

    /// <summary>The level has no more orders.</summary>
    bool IsEverybodyServed { get; }

    bool HasAnyOrderReady { get; }

    /// <summary>0 when no order is ready.</summary>
    int ReadyOrderIndex { get; }

    event Action? Changed;

    /// <summary>Removes orders that are done and fills up with new ones.</summary>
    void UpdateActiveOrders();

    List<RewardEntity>? GetOrderRewardsOrNull(int orderSequenceIndex);
    M2ContentEnum[]? GetOrderTodos(int orderSequenceIndex);

    /// <summary>Whether every item it asks for lies in an open cell.</summary>
    bool IsReadyToTakeReward(int orderSequenceIndex);

    /// <summary>Makes every order check again whether it is ready.</summary>
    void ActualizeOrders();

    void SetOrderCompleted(int orderSequenceIndex);
    bool IsRewardTaken(int orderSequenceIndex);
    bool IsTodoReady(int orderSequenceIndex, int todoIndex);

    /// <summary>For the end of a level, shortly before <see cref="ResetOrders"/>.</summary>
    /// <param name="duration">Of their way out, in seconds.</param>
    void SendCustomersAway(float duration);

    void ResetOrders();
}

public sealed class Merge2OrdersController : IMerge2OrdersController
{
    readonly IM2Activity _activity;
    readonly IConfigProxy<M2OrdersConfig> _config;
    readonly IIndexedConfigProvider<int, M2OrdersLevelConfig> _levelConfigs;
    readonly IRandomService _randomService;
    readonly IProbabilityService _probabilityService;
    readonly ILogsService _logsService;
    readonly Dictionary<int, OrderModel> _models = [];

    /// <summary>Handed in; their customers may still be on the way out.</summary>
    readonly List<OrderModel> _leaving = [];

    public Merge2OrdersController(
        IM2Activity activity, IConfigProxy<M2OrdersConfig> config, IIndexedConfigProvider<int, M2OrdersLevelConfig> levelConfigs,
        IRandomService randomService, IProbabilityService probabilityService, ILogsService logsService)
    {
        (_activity, _config, _levelConfigs) = (activity, config, levelConfigs);
        (_randomService, _probabilityService, _logsService) = (randomService, probabilityService, logsService);
        Saved.Changed += UpdateActiveOrders;
        activity.CommandsProcessor.CommandCompleted += OnCommandCompleted;
    }

    public event Action? Changed;

    public int CurrentOrderIndex => Saved.CurrentOrderIndex;
    public int OrdersDoneCount => CurrentOrderIndex - ActiveOrders.Count - 1;
    public bool IsEverybodyServed => ActiveOrders.Count == 0 && CurrentOrderIndex >= TotalOrders;
    public bool HasAnyOrderReady => ReadyOrderIndex != 0;
    public int ReadyOrderIndex => ActiveOrders.Keys.FirstOrDefault(IsReadyToTakeReward);

    int TotalOrders => _config.Config.GetTotalOrdersCount(_activity.CurrentLevelIndex);
    OrdersData Saved => _activity.Merge2ProfileComponent.Orders;
    Dictionary<int, OrderData> ActiveOrders => Saved.ActiveOrders;

    public void TryInit() => UpdateActiveOrders();

    public void UpdateActiveOrders()
    {
        foreach (var (index, _) in ActiveOrders.Where(static order => order.Value.IsTaken).ToArray()) ActiveOrders.Remove(index);
        List<OrderModel> removed = [.. _models.Values.Where(model => !ActiveOrders.ContainsKey(model.OrderSequenceIndex))], added = [];
        foreach (var model in removed) _models.Remove(model.OrderSequenceIndex);
        _leaving.RemoveAll(static model => model.IsDisposed);
        _leaving.AddRange(removed);

        AddNewOrders();
        foreach (var (index, order) in ActiveOrders.OrderBy(static order => order.Key))
        {
            if (_models.ContainsKey(index)) continue;
            added.Add(_models[index] = new(order, _activity));
        }
        if (removed.Count > 0 || added.Count > 0) _activity.ScheduleRebuildOrderViews(new(removed, added));
        Changed?.Invoke();
    }

    public void SendCustomersAway(float duration)
    {
        var panel = _activity.ActivityScreenController.View!.OrdersPanelView;
        foreach (var model in _models.Values.Concat(_leaving))
        {
            if (panel.GetOrderView(model.OrderSequenceIndex) is { } card) card.Hide(duration, isServed: false);
            // After a served customer the next one is still on the way, and would come into the closing shop.
            else model.Dispose();
        }
    }

    public void ResetOrders()
    {
        foreach (var model in _models.Values.Concat(_leaving)) model.Dispose();
        _models.Clear();
        Saved.Clear();
    }

    public void ActualizeOrders()
    {
        foreach (var model in _models.Values) model.Update(new(OrderChangeTypeEnum.Actualize));
    }

    public void SetOrderCompleted(int orderSequenceIndex)
    {
        ActiveOrders[orderSequenceIndex].IsTaken = true;
        Changed?.Invoke();
    }

    public bool IsRewardTaken(int orderSequenceIndex) => ActiveOrders[orderSequenceIndex].IsTaken;

    public M2ContentEnum[]? GetOrderTodos(int orderSequenceIndex) => ActiveOrders.GetValueOrDefault(orderSequenceIndex)?.OrderInfo.Todo?.Todos;

    public List<RewardEntity>? GetOrderRewardsOrNull(int orderSequenceIndex) => ActiveOrders.TryGetValue(orderSequenceIndex, out var order)
        ? _config.Config.MultipliedRewards.GetRewards((int)order.RewardGroup, _activity.GlobalGameProgressLevelIndex)
        : null;

    public bool IsReadyToTakeReward(int orderSequenceIndex)
    {
        if (GetOrderTodos(orderSequenceIndex) is { } todos) return todos.All(_activity.FieldController.HasOpenContent);
        _logsService.Warning($"[{nameof(orderSequenceIndex)} = {orderSequenceIndex}] [todos is null]");
        return false;
    }

    public bool IsTodoReady(int orderSequenceIndex, int todoIndex) =>
        GetOrderTodos(orderSequenceIndex) is { } todos && _activity.FieldController.HasOpenContent(todos[todoIndex]);

    void OnCommandCompleted(object? sender, M2Command command) => ActualizeOrders();

    // ---- new orders ------------------------------------------------------------------------

    void AddNewOrders()
    {
        int max = _config.Config.GetMaxActiveOrdersCount(_activity.CurrentLevelIndex), total = TotalOrders;
        _logsService.Verbose($"[activeOrdersCount = {ActiveOrders.Count}] [maxActiveOrdersCount = {max}]");
        for (; ActiveOrders.Count < max && CurrentOrderIndex < total; Saved.CurrentOrderIndex++)
        {
            if (ActiveOrders.ContainsKey(CurrentOrderIndex)) continue;
            var customer = EnumUtils.GetRandom<CustomerIconTypeEnum>();
            if (GetNextOrderInfo() is not { } info)
            {
                _logsService.Warning("[newOrderData is null]");
                return;
            }
            ActiveOrders[CurrentOrderIndex] = new(CurrentOrderIndex, customer, info);
        }
    }

    OrderInfoConfig? GetNextOrderInfo() =>
        _levelConfigs.TryGetConfig(_activity.CurrentLevelIndex, out var level, out _) && level.GetOrderInfoOrNull(CurrentOrderIndex) is { } scripted
            ? scripted
            : MakeOrderInfo();

    /// <summary>Asks for one item, from a chain of which the player has something already. The more orders wait, the simpler it is.</summary>
    OrderInfoConfig? MakeOrderInfo()
    {
        var chains = _activity.FieldController.AllAvailableBaseContentTypesOnFieldAndDrops;
        if (chains.Count == 0) return null;
        var rewardGroup = _probabilityService.GetRandomWithProbability(_config.Config.RewardProbabilities.GetValues());
        var ranges = _config.Config.TodoComplexitiesOrder;
        var range = ranges[Math.Min(ActiveOrders.Count, ranges.Length - 1)];
        int complexity = _randomService.NextIntInRange(range.Min, range.Max + 1);
        var baseItem = chains.Randomize()[0];
        var item = M2Utils.GetContentByGroupAndIndex(baseItem, complexity);
        _logsService.Verbose($"[baseContentType = {baseItem}] [contentId = {item}] [complexity = {complexity}]");
        return new(EnumUtils.GetRandom<CustomerIconTypeEnum>(), new() { Todos = [item] }, rewardGroup);
    }
}
