namespace Client.Gameplay.Merge2.Orders;

/// <summary>An active order, as the panel shows it.</summary>
public abstract class OrderModel;
