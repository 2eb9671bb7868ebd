using Gameplay.Currencies;

namespace Client.Gameplay.Ringroll.Roll.Purchases;

public sealed class RollDicePurchaseRequestDescription(string requestPoint, int priceMultiplier) : PurchaseRequestDescription(requestPoint, priceMultiplier)
{
    public override string GetProductId() => RingrollProductConsts.PRODUCT_ID_ROLLDICE;
    public override int GetProductLevel() => 1;
}
