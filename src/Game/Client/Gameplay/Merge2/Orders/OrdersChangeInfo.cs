namespace Client.Gameplay.Merge2.Orders;

public readonly record struct OrdersChangeInfo(List<OrderModel> RemovedModels, List<OrderModel> AddedModels);
