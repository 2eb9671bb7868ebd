namespace Gameplay.Currencies.Purchases;

/// <summary>A price that is looked up when the purchase is carried out.</summary>
public interface IPriceGetter
{
    Price? Price { get; }
}

public sealed class FuncPrice(Func<Price?> getPrice) : IPriceGetter
{
    public Price? Price => getPrice();
}

public sealed class ByDescriptionPrice(PurchaseRequestDescription description, IGameCurrencyService gameCurrencyService) : IPriceGetter
{
    public Price? Price => gameCurrencyService.TryGetPrice(description, out var price) ? price : null;

    public override string ToString() => $"{Price}";
}
