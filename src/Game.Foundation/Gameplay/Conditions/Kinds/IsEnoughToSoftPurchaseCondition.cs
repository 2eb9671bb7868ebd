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

public sealed class IsEnoughToSoftPurchaseConditionRuntime : ConditionRuntime
{
    const string RequestPoint = "gameRule";

    readonly IGameCurrencyService _gameCurrencyService;
    readonly ILogsService _logsService;
    readonly PurchaseRequestDescription _product;

    public IsEnoughToSoftPurchaseConditionRuntime(
        IsEnoughToSoftPurchaseConditionConfig config, IGameCurrencyService gameCurrencyService, ILogsService logsService) : base(config)
    {
        (_gameCurrencyService, _logsService) = (gameCurrencyService, logsService);
        _product = new GenericRequestDescription(config.ProductId, config.ProductLevel, RequestPoint);
        gameCurrencyService.BalanceChanged += OnBalanceChanged;
        CheckIfReady();
    }

    public override bool IsPassed
    {
        get
        {
            bool isEnough = _gameCurrencyService.IsEnough(_product, out _);
            _logsService.Verbose($"[isEnough = {isEnough}]");
            return isEnough;
        }
    }

    protected override void OnDispose() => _gameCurrencyService.BalanceChanged -= OnBalanceChanged;

    void OnBalanceChanged(BalanceChangeInfo info)
    {
        if (_gameCurrencyService.TryGetPrice(_product, out var price) && price.AggregatedPrices.ContainsKey(info.BalanceType)) CheckIfReady();
    }
}

public sealed class IsEnoughToSoftPurchaseConditionRuntimeFactory(ILazy<IGameCurrencyService> gameCurrencyService, ILogsService logsService)
    : ConditionRuntimeFactory<IsEnoughToSoftPurchaseConditionConfig>
{
    protected override ConditionRuntime Make(IsEnoughToSoftPurchaseConditionConfig config) =>
        new IsEnoughToSoftPurchaseConditionRuntime(config, Need(gameCurrencyService), logsService);
}
