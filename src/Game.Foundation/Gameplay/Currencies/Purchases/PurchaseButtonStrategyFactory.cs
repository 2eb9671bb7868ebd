namespace Gameplay.Currencies.Purchases;

/// <summary>Makes one kind of strategy.</summary>
public interface IPurchaseStrategyCreator
{
    /// <param name="location">Where on the screen it is bought; advertisements are chosen by it.</param>
    IPurchaseStrategy Create(PurchaseButtonStrategyEnum strategyType, string currencyType, string location);
}

public interface IPurchaseButtonStrategyFactory
{
    /// <summary>Null for a way to pay that does not exist here.</summary>
    IPurchaseStrategy? GetStrategy(PurchaseButtonStrategyEnum strategyType, string currencyType, string location);
}

/// <summary>Whoever has a way to pay registers its creator here.</summary>
public sealed class PurchaseButtonStrategyFactory : IPurchaseButtonStrategyFactory
{
    readonly Dictionary<PurchaseButtonStrategyEnum, IPurchaseStrategyCreator> _creators = [];

    public void Register(PurchaseButtonStrategyEnum strategyType, IPurchaseStrategyCreator creator) => _creators[strategyType] = creator;

    public IPurchaseStrategy? GetStrategy(PurchaseButtonStrategyEnum strategyType, string currencyType, string location) =>
        _creators.GetValueOrDefault(strategyType)?.Create(strategyType, currencyType, location);
}
