using Gameplay.Currencies;
using Gameplay.Currencies.PurchaseButtons;

namespace Client.Gameplay.Ringroll.Jail;

public sealed class JailPenaltyDescriptionProvider : IPurchaseDescriptionProvider
{
    public PurchaseRequestDescription GetDescription() => new JailPenaltyPurchaseRequestDescription();
}

public sealed class JailPenaltyPurchaseRequestDescription() : PurchaseRequestDescription("default")
{
    public override string GetProductId() => RingrollProductConsts.PRODUCT_ID_JAILPENALTY;
    public override int GetProductLevel() => 0;
}
