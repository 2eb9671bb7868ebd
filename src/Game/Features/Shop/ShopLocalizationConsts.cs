namespace Features.Shop;

public static class ShopLocalizationConsts
{
    public const string PURCHASE_NOT_ENOUGH = "PURCHASE_NOT_ENOUGH";
    public const string PURCHASE_BUTTON_OK = "PURCHASE_BUTTON_OK";
}
