using Gameplay.Currencies;
using Gameplay.Currencies.PurchaseButtons;

namespace Client.Gameplay.Ringroll.Catapult;

public enum CatapultPurchasePointEnum { SkipCatapult = 0 }

public sealed class CatapultPurchaseDescriptionProvider : IPurchaseDescriptionProvider
{
    public PurchaseRequestDescription GetDescription() => new CatapultSkipPurchaseRequestDescription();
}

public sealed class CatapultSkipPurchaseRequestDescription() : PurchaseRequestDescription(nameof(CatapultPurchasePointEnum.SkipCatapult))
{
    public override string GetProductId() => RingrollProductConsts.PRODUCT_ID_CATAPULTSKIP;
    public override int GetProductLevel() => 0;
}
