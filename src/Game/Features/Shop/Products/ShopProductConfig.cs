using Features.Shop.Limits;
using Services.Configuration;
using Services.Store.Products;

namespace Features.Shop.Products;

public enum ShopProductTypeEnum { Soft = 1, IAP = 2 }

/// <summary>One entry of the shop. What it sells stands in a catalogue under the same id.</summary>
public sealed record ShopProductConfig
{
    public string Id { get; init; } = "";

    /// <summary>Has no effect: a product that is not to be sold has no entry.</summary>
    public bool IsEnabled { get; init; } = true;

    public ShopProductTypeEnum ShopProductType { get; init; }

    /// <summary>The section that it stands in.</summary>
    public ShopProductGroupEnum ShopProductGroup { get; init; }

    public ShopProductViewDescription ViewDescription { get; init; } = new();

    /// <summary>Null when it can be bought as often as the player likes.</summary>
    public ProductLimitConfig? Limit { get; init; }
}

/// <summary>How a product's tile looks.</summary>
public sealed record ShopProductViewDescription
{
    /// <summary>The lowest comes first; among equals the list decides.</summary>
    public int SortOrder { get; init; } = 1;

    /// <summary>Name of the tile's template.</summary>
    public string ViewName { get; init; } = nameof(ShopProductViewTypeEnum.simple);

    // The size has no effect: all tiles of a section are equally large.
    public int SizePercentX { get; init; } = ShopConsts.PRODUCT_SIZE_X_BASIC;
    public int SizePercentY { get; init; } = ShopConsts.PRODUCT_SIZE_Y_BASIC;

    public Vector2Int SizeInPercent => new(SizePercentX, SizePercentY);
}

/// <summary>The tiles that the shop has; templates bear these names.</summary>
public enum ShopProductViewTypeEnum { simple = 0, buybyads = 1, offer = 2 }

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
