using Services.Profile;

namespace Services.Store;

/// <summary>All purchases that the player has ever made for money.</summary>
public sealed class IAPProfileComponent(IAPPurchaseDoneInfo[] purchasesDone) : ProfileComponent(ProfileComponentTypeEnum.IAP)
{
    public IAPProfileComponent() : this([]) { }

    public IAPPurchaseDoneInfo[] PurchasesDone { get; private set; } = purchasesDone;

    /// <summary>0 before the first purchase.</summary>
    public long LastPurchaseTimestamp => PurchasesDone.Select(static purchase => purchase.Ts).DefaultIfEmpty().Max();

    /// <summary>A store delivers a purchase again when the game ended before it could confirm it.</summary>
    public bool Knows(string? transactionId) => transactionId is not null && Array.Exists(PurchasesDone, purchase => purchase.TransactionId == transactionId);

    public void Add(IAPPurchaseDoneInfo purchase)
    {
        PurchasesDone = [.. PurchasesDone, purchase];
        IncrementRevision();
    }

    /// <summary>Follows the wallet, in which the goods are: the newer one wins as a whole.</summary>
    protected override ProfileComponent MergeData(ProfileComponentMergeParams args)
    {
        var (a, b) = ((IAPProfileComponent)args.ComponentA, (IAPProfileComponent)args.ComponentB);
        return new IAPProfileComponent([.. (a.Revision > b.Revision ? a : b).PurchasesDone]);
    }

    protected override void ReplaceData(ProfileComponent otherComponent)
    {
        if (otherComponent is IAPProfileComponent other) PurchasesDone = other.PurchasesDone;
    }

    public override string ToString() => $"[{nameof(IAPProfileComponent)}: {string.Join("  |  ", PurchasesDone.AsEnumerable())} {base.ToString()}]";
}

/// <param name="Ts">Unix seconds.</param>
/// <param name="TransactionId">The store's; older saves don't have it.</param>
public sealed record IAPPurchaseDoneInfo(string ProductId, long Ts, string? TransactionId = null)
{
    public override string ToString() => $"[Id: {ProductId}, Ts: {Ts}]";
}
