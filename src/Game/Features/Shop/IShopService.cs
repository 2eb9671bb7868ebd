using Features.Shop.Products;
using Services.Commands;
using Services.Commands.Server;

namespace Features.Shop;

public interface IShopService : IService
{
    /// <summary>New ones at each reading, in the order of display. Whoever reads them disposes them.</summary>
    List<ShopProductModel> AllProductModels { get; }

    /// <summary>Opens the shop through the command queue. Null while the service is not ready.</summary>
    /// <param name="showPoint">Where it is asked for.</param>
    /// <param name="callback">Hears when the player has closed the shop, or that it did not open.</param>
    DefaultServerCommandRequest? TryOpenShop(string showPoint, CommandRunParams runParams, Callback? callback = null);
}
