namespace Client.Gameplay.Merge2.Orders;

/// <summary>The items that an order asks for.</summary>
public sealed record TodoConfig
{
    public M2ContentEnum[] Todos { get; init; } = [];
}
