using Client.Gameplay.Ringroll;

namespace Gameplay.Currencies.Purchases;

/// <summary>Its price says which share of the gold a penalty slot takes.</summary>
public sealed class PenaltySlotPurchaseRequestDescription(string requestPoint) : PurchaseRequestDescription(requestPoint)
{
    public override string GetProductId() => RingrollProductConsts.PRODUCT_ID_PENALTY_SLOT;
    public override int GetProductLevel() => 0;
}
