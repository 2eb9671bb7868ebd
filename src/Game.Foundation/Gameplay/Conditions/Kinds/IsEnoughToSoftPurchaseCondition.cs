using Gameplay.Currencies;

namespace Gameplay.Conditions.Kinds;

/// <summary>The player can afford a product.</summary>
public sealed class IsEnoughToSoftPurchaseConditionConfig(int productLevel, string productId, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.IsEnoughToSoftPurchase), baseArgs)
{
    public IsEnoughToSoftPurchaseConditionConfig() : this(0, "") { }

    public int ProductLevel { get; private set; } = productLevel;
    public string ProductId { get; private set; } = productId;
}

public sealed class IsEnoughToSoftPurchaseConditionRuntime(
    IsEnoughToSoftPurchaseConditionConfig config, IGameCurrencyService currencies, ILogsService logsService) : ConditionRuntime(config, logsService)
{
    readonly GenericRequestDescription _product = new(config.ProductId, config.ProductLevel, "gameRule");

    protected override string ResultName => "isEnough";

    protected internal override void OnStart()
    {
        Watch(h => currencies.BalanceChanged += h, h => currencies.BalanceChanged -= h, (BalanceChangeInfo change) =>
        {
            if (currencies.TryGetPrice(_product, out var price) && price.AggregatedPrices.ContainsKey(change.BalanceType)) CheckIfReady();
        });
        CheckIfReady();
    }

    protected override bool Evaluate() => currencies.IsEnough(_product, out _);
}

public sealed class IsEnoughToSoftPurchaseConditionRuntimeFactory(IGameCurrencyService currencies, ILogsService logsService)
    : ConditionRuntimeFactory<IsEnoughToSoftPurchaseConditionConfig>(config => new IsEnoughToSoftPurchaseConditionRuntime(config, currencies, logsService));
