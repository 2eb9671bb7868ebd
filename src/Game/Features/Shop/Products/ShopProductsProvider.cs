using Services.Configuration;

namespace Features.Shop.Products;

public interface IShopProductsProvider
{
    IReadOnlyList<ShopProductConfig> AllShopProducts { get; }
    ShopProductConfig? GetShopProductConfig(string productId);
}

public sealed class ShopProductsProvider(IConfigProxy<ShopProductConfig[]> config) : IShopProductsProvider
{
    public IReadOnlyList<ShopProductConfig> AllShopProducts => [.. (config.Config ?? []).OfType<ShopProductConfig>()];

    public ShopProductConfig? GetShopProductConfig(string productId) =>
        AllShopProducts.FirstOrDefault(product => product.Id.Equals(productId, StringComparison.OrdinalIgnoreCase));
}
