namespace Services.Store.Products;

/// <summary>Configuration keys of all that is sold; the key is the value's name.</summary>
public enum ShopProjectConfigKeyEnum
{
    Economy_IAPProductsConfig = 0,
    Economy_IAPProductBaseValuesConfig = 1,
    IAPConfig = 2,
    ShopConfig = 3,
    Economy_SoftProductsConfig = 4,
    ShopProducts = 5,
}
