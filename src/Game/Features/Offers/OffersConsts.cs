using Client.Gameplay.Merge2;
using Client.Gameplay.RoomBuild.Conditions;
using Core.UI.Screens;
using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Infrastructure.Stores;
using Services.Profile.Inventory;
using Services.PushNotifications;
using Services.Store.Products;

namespace Features.Offers;

public static class OffersConsts
{
    public const string OFFER_PRODUCT_ID_STATERPACK = "com.varnholtgames.offers.starterpack";

    const string StarterPack = nameof(OfferIdEnum.StarterPack);
    const int StarterPackSeconds = 7 * 24 * 60 * 60;

    /// <summary>New records at every read.</summary>
    public static Dictionary<string, object?> DEFAULT_CONFIGS => new()
    {
        [nameof(OffersProjectConfigKeyEnum.OffersPushSchedulersConfig)] = new PushSchedulersConfig(PushSchedulerGroupEnum.Offers, new OffersPushSchedulerConfig(
        [
            new((int)PushNotificationIdEnum.OFFER_PUSH_3H_LEFT, -10800, "", ""),
            new((int)PushNotificationIdEnum.OFFER_PUSH_1DAY_LEFT, -86400, "", ""),
            new((int)PushNotificationIdEnum.OFFER_PUSH_2DAYS_LEFT, -172800, "", ""),
        ])),
        [nameof(OffersProjectConfigKeyEnum.OffersCommonConfig)] =
            new OffersConfig { Offers = [StarterPack], TickIntervalSec = 0.25f, ProfileMaxHistoryCount = 16, ProfileMaxPurchaseRecordsCount = 5 },
        [OfferUtils.GetOfferConfigName_AutoshowConditions(StarterPack)] = new OfferAutoShowConditionConfig(
            new CombinedConditionConfig(
            [
                new CurrentSessionTimeConditionConfig(5, 1, CompareTypeEnum.GREATER),
                new ServiceStateReachedConditionConfig(ServiceTypeEnum.IAPStore, ServiceStateEnum.READY, CompareTypeEnum.EQUAL),
            ], CombineTypeEnum.AND),
            IsUnsubscribeOnPass: true),
        [OfferUtils.GetOfferConfigName_Conditions(StarterPack)] = new OfferConditionsConfig(
            new CombinedConditionConfig(
                [new RoomIndexConditionConfig(3, CompareTypeEnum.GEQUAL), new CurrentSessionTimeConditionConfig(60, 1, CompareTypeEnum.GREATER)],
                CombineTypeEnum.AND),
            new CombinedConditionConfig(
                [new OfferTimeElapsedConditionConfig(StarterPack, StarterPackSeconds, CompareTypeEnum.GREATER)], CombineTypeEnum.AND),
            IsRepeatable: false),
        [OfferUtils.GetOfferConfigName_IAPProducts(StarterPack)] = new IAPProductConfigsCollection(
        [
            new()
            {
                Id = OFFER_PRODUCT_ID_STATERPACK, ProductId = new(OFFER_PRODUCT_ID_STATERPACK, [OFFER_PRODUCT_ID_STATERPACK, OFFER_PRODUCT_ID_STATERPACK]),
                StoreProductType = nameof(StoreProductType.NonConsumable), PriceConfig = new(2.49f),
            },
        ]),
        [OfferUtils.GetOfferConfigName_Rewards(StarterPack)] = new OfferRewardsConfig(RewardTable.Of((0,
        [
            new BalanceRewardData(GameCurrencyConsts.GOLD, 35000), new BalanceRewardData(GameCurrencyConsts.DICE, 200),
            new BalanceRewardData(GameCurrencyConsts.KEY, 5), new InventoryRewardData(nameof(InventoryItemTypeEnum.speedup), 100),
            new InventoryRewardData(nameof(InventoryItemTypeEnum.shield), 20), new InventoryRewardData(nameof(M2ContentEnum.Cherry1), 50),
        ]))),
        [OfferUtils.GetOfferConfigName_Price(StarterPack)] = new OfferPriceConfig(
            [new IAPOfferPrice { ProductId = OFFER_PRODUCT_ID_STATERPACK, PriceCurrency = GameCurrencyConsts.USD, ProfitPercentage = 230 }]),
        [OfferUtils.GetOfferConfigName_Info(StarterPack)] = new OfferInfoConfig(StarterPack, 0, "starter", "", "starterpack", "offer_starterpack"),
        [OfferUtils.GetOfferConfigName_Views(StarterPack)] = new OfferViewConfig(
            new(
            [
                new()
                {
                    ContainerId = nameof(ContainerIdEnum.RingrollRight), PrefabName = "Offer_CTAButton_StarterPack",
                    DatabaseLabels = ["offers_cta_button_view"], TitleLocKey = "OFFERS_CTA_BUTTON_TITLE_STARTERPACK",
                },
            ]),
            new OfferStarterPackPopupId().PopupId),
    };
}
