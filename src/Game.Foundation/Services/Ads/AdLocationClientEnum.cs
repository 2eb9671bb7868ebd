namespace Services.Ads;

/// <summary>Where in the game an advertisement can be watched. Its rules are found by the name.</summary>
public enum AdLocationClientEnum
{
    None = 0,
    JailExit = 5,
    TakeAllRewards = 7,
    PurchaseByAdCurrency = 9,
    ShopPurchase = 10,
    BannerMain = 11,
    CatapultSlotSkip = 14,
    BuildRoom = 15,
}
