namespace Features.Shop.Products;

public enum ShopProductStateEnum { AlreadyReceived = 0, Available = 1 }

/// <summary>Says whether a product can be had at the moment.</summary>
public interface IShopProductStateProvider
{
    event Action? StateChanged;
    ShopProductStateEnum State { get; }
}

public interface IShopProductAvailabilityResolver
{
    /// <summary>Null for what can always be had.</summary>
    IShopProductStateProvider? GetStateProvider(string productId);

    void RegisterAvailability(string productId, IShopProductStateProvider provider);
}

public sealed class ShopProductAvailabilityResolver : IShopProductAvailabilityResolver
{
    readonly Dictionary<string, IShopProductStateProvider> _providers = [];

    public IShopProductStateProvider? GetStateProvider(string productId) => _providers.GetValueOrDefault(productId);
    public void RegisterAvailability(string productId, IShopProductStateProvider provider) => _providers[productId] = provider;
}
