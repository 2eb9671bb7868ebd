using System.Numerics;
using Client.Gameplay.Merge2.CellCommands;
using Client.Gameplay.Merge2.Events;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Merge2.UIs;
using Core;
using Core.Audio;
using Core.Coroutines;
using Core.UI.Fly;
using Core.UI.Localization;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;

namespace Client.Gameplay.Merge2.Orders;

/// <summary>Hands an order in: its items go, its rewards come and the next customer takes the place, all in one step. Then the rewards fly.</summary>
/// <param name="flyOrigin">Where the rewards start to fly.</param>
public sealed class OrderRewardTakeCommand(int orderSequenceIndex, Vector3 flyOrigin, IM2Activity activity) : M2Command
{
    /// <summary>Seconds.</summary>
    const float FlyDuration = 1.1f;

    readonly int _level = activity.CurrentLevelIndex;

    public override void Execute()
    {
        var orders = activity.OrdersController;
        // While the command was queued, an item may have gone, or the level may have changed. Every level numbers its orders from 1.
        if (activity.CurrentLevelIndex == _level && orders.GetOrderTodos(orderSequenceIndex) is { } todos
            && activity.GetMatchedCellItems([.. todos.Distinct()], out var cells))
            HandIn(orders, todos, cells);
        IsFinished = true;
    }

    void HandIn(IMerge2OrdersController orders, M2ContentEnum[] todos, List<M2CellModel> cells)
    {
        var rewards = orders.GetOrderRewardsOrNull(orderSequenceIndex) ?? [];
        foreach (var cell in cells)
        {
            activity.ActivityScreenController.ShowWayToCustomer(cell, orderSequenceIndex);
            activity.EventBusInst.Fire(new M2GameEvents.M2RemoveContentEvent(cell));
            cell.ContentId = M2ContentEnum.None;
        }
        orders.SetOrderCompleted(orderSequenceIndex);
        var flights = activity.Regs.Need<IRewardsService>().ReceiveAndShow(
            [.. rewards], nameof(RewardRequestPointEnum.M2OrderReward), new(new DefaultFlyOriginProvider(_ => flyOrigin), FlyDuration));
        activity.RegistryProfileComponent.ChangeInt(nameof(M2RegistryKeyEnum.M2OrdersDoneInt), 1);
        orders.UpdateActiveOrders();

        activity.EventBusInst.Fire(new M2OrderEvents.M2OrderCompletedEvent(
            orderSequenceIndex, todos.AsString(), RewardUtils.AsBeautyStringWithSprites(rewards)));
        activity.AudioService.PlaySound(AudioConstsClient.Merge2_RemoveContent);
        var chain = new ChainWrapper<ApplyRewardsParams>();
        // The customer pays when the items have arrived.
        chain.AppendLast(new DelaySecondsChainHandler(ItemFlight.Length, activity.Regs.Need<ICoroutineService>(), activity.Regs.Need<ILogsService>()));
        chain.AppendLast(flights);
        chain.Run(new());
    }

    public override string ToString() => $"{nameof(OrderRewardTakeCommand)} orderSequenceIndex={orderSequenceIndex}";
}

/// <summary>Lets served customers leave and new ones come. The queue does not wait for that.</summary>
public sealed class OrdersActualizeViewsCommand(OrdersChangeInfo changes, IM2Activity activity, Merge2UIConfig config) : M2Command
{
    public override void Execute()
    {
        IsFinished = true;
        activity.Input.ResetState();
        var screen = activity.ActivityScreenController;
        var panel = screen.View!.OrdersPanelView;
        var routines = activity.Regs.Need<ICoroutineService>();
        float wait = changes.RemovedModels.Max(order => panel.GetOrderView(order.OrderSequenceIndex)?.Hide(config.OrderHideDuration)) ?? 0;
        routines.DelayAction(() =>
        {
            foreach (var order in changes.RemovedModels) order.Dispose();
        }, wait);
        routines.DelayAction(() => ShowNewOrders(screen, panel), wait + config.OrderShowWait);
    }

    void ShowNewOrders(IM2ActivityScreenController screen, OrdersPanelView panel)
    {
        var localization = activity.Regs.Need<ILocalizationService>();
        // The level may have changed meanwhile.
        foreach (var (index, order) in changes.AddedModels.Where(static order => !order.IsDisposed).Index())
            new OrderViewModel(order, panel.OrderViewPool.GetById(order.OrderSequenceIndex)!, screen, localization)
                .Show(config.OrderShowDelayStep * index, config.OrderShowDuration);
    }

    public override string ToString() => $"{nameof(OrdersActualizeViewsCommand)} -{changes.RemovedModels.Count} +{changes.AddedModels.Count}";
}
