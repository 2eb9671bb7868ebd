using System.Numerics;
using Client.Gameplay.Merge2.CellCommands;
using Client.Gameplay.Merge2.Events;
using Client.Gameplay.Merge2.Merge2Field;
using Core.UI.Fly;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;

namespace Client.Gameplay.Merge2.Orders;

/// <summary>Hands an order in: its items go, its rewards come and the next customer takes the place, all in one step. Then the rewards fly.</summary>
/// <param name="flyOrigin">Of the rewards.</param>
public sealed class OrderRewardTakeCommand(
    int orderSequenceIndex, Vector3 flyOrigin, IM2Activity activity, IRewardsService rewardsService) : M2Command
{
    /// <summary>Seconds.</summary>
    const float FlyDuration = 1.1f;

    public override void Execute()
    {
        var orders = activity.OrdersController;
        var todos = orders.GetOrderTodos(orderSequenceIndex) ?? [];
        if (activity.GetMatchedCellItems([.. todos.Distinct()], out var cells)) HandIn(orders, todos, cells);
        IsFinished = true;
    }

    void HandIn(IMerge2OrdersController orders, M2ContentEnum[] todos, List<M2CellModel> cells)
    {
        var rewards = orders.GetOrderRewardsOrNull(orderSequenceIndex) ?? [];
        foreach (var cell in cells)
        {
            activity.EventBusInst.Fire(new M2GameEvents.M2RemoveContentEvent(cell));
            cell.ContentId = M2ContentEnum.None;
        }
        orders.SetOrderCompleted(orderSequenceIndex);
        var flights = rewardsService.ReceiveAndShow(
            [.. rewards], nameof(RewardRequestPointEnum.M2OrderReward), new(new DefaultFlyOriginProvider(_ => flyOrigin), FlyDuration));
        activity.RegistryProfileComponent.ChangeInt(nameof(M2RegistryKeyEnum.M2OrdersDoneInt), 1);
        orders.UpdateActiveOrders();

        activity.EventBusInst.Fire(new M2OrderEvents.M2OrderCompletedEvent(
            orderSequenceIndex, string.Join("  |  ", todos), RewardUtils.AsBeautyStringWithSprites(rewards)));
        activity.AudioService.PlaySound("merge2_content_remove");
        var chain = new ChainWrapper<ApplyRewardsParams>();
        foreach (var flight in flights) chain.AppendLast(flight);
        chain.Run(new());
    }

    public override string ToString() => $"{nameof(OrderRewardTakeCommand)} orderSequenceIndex={orderSequenceIndex}";
}
