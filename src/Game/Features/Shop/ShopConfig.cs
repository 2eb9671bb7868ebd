using Features.Shop.Products;
using Services.Store.Products;

namespace Features.Shop;

/// <summary>The layout of the shop, in percent of the canvas.</summary>
public sealed record ShopConfig(int SpacingPercentX, int SpacingPercentY, int PaddingPercentTop)
{
    public float GetGridSpacingX(float canvasSizeX) => SpacingPercentX * canvasSizeX / 100;
    public float GetGridSpacingY(float canvasSizeY) => SpacingPercentY * canvasSizeY / 100;
    public float GetGridPaddingTop(float canvasSizeY) => PaddingPercentTop * canvasSizeY / 100;
}

public static class ShopConsts
{
    public const int PRODUCT_SIZE_X_BASIC = 200;
    public const int PRODUCT_SIZE_Y_BASIC = 250;

    public static Dictionary<string, object?> DEFAULT_CONFIGS => new()
    {
        [nameof(ShopProjectConfigKeyEnum.Economy_SoftProductsConfig)] = new SoftProductConfigsCollection(),
        [nameof(ShopProjectConfigKeyEnum.ShopConfig)] = new ShopConfig(SpacingPercentX: 5, SpacingPercentY: 3, PaddingPercentTop: 6),
        [nameof(ShopProjectConfigKeyEnum.ShopProducts)] = (ShopProductConfig[])
        [
            .. IAPConsts.DicePacks.Select(static id => Pack(id, ShopProductGroupEnum.Dice)),
            .. IAPConsts.GoldPacks.Select(static id => Pack(id, ShopProductGroupEnum.Gold)),
        ],
    };

    static ShopProductConfig Pack(string id, ShopProductGroupEnum group) =>
        new() { Id = id, ShopProductType = ShopProductTypeEnum.IAP, ShopProductGroup = group };
}

public static class ShopLocalizationConsts
{
    public const string PURCHASE_NOT_ENOUGH = "PURCHASE_NOT_ENOUGH";
    public const string PURCHASE_BUTTON_OK = "PURCHASE_BUTTON_OK";
}
