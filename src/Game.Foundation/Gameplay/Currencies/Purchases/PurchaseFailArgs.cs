namespace Gameplay.Currencies.Purchases;

/// <param name="id">Of the product.</param>
public sealed class PurchaseFailArgs(string id, FailReasonEnum reasonType, string? reason = null) : FailArgs(reasonType, reason)
{
    public string Id { get; } = id;

    public override string ToString() => $"PurchaseFailArgs: {base.ToString()}";
}
