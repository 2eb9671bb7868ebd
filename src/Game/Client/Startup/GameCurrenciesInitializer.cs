using Client.Gameplay.Ringroll.Configuration;
using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Gameplay.Currencies.PriceTables;
using Gameplay.Currencies.Purchases;
using Services.Analytics;
using Services.Configuration;
using Services.DateTimes;
using Services.Debugging.RuntimeDebugs;
using Services.JsonSerialization;
using Services.Profile;
using Services.Storage.LocalDatabase;

namespace Gameplay.Currencies;

/// <param name="leveledPriceKeys">The configurations that hold tables of prices; features add more later.</param>
/// <param name="parametricPriceKeys">The configurations that hold formulas.</param>
public sealed class GameCurrenciesInitializer(
    IRegs regs, ILogsService logsService, string[] leveledPriceKeys, string[] parametricPriceKeys, ServiceInitParams serviceInitArgs)
    : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        ProfileComponentRegistry.Register<WalletProfileComponent>();
        regs.Resolve<IJsonParserService>()!.RegisterConverter<ParametricPriceConfig>(new ParametricPriceConfigBodyConverter());
        ConditionRegistry.RegisterCondition(nameof(GlobalConditionTypeEnum.IsEnoughToSoftPurchase), typeof(IsEnoughToSoftPurchaseConditionConfig));
        ConditionRegistry.RegisterCondition(nameof(GlobalConditionTypeEnum.BalanceValueReached), typeof(BalanceValueReachedConditionConfig));
    }

    protected override void DoInstallStep0()
    {
        var projectConfig = regs.Resolve<IProjectConfigService>()!;
        projectConfig.RegisterDefaultValues(GameCurrencyConsts.DEFAULT_CONFIGS);
        var profile = regs.Resolve<IProfileService>()!;
        var dateTime = regs.Resolve<IDateTimeService>()!;
        var eventBus = regs.Resolve<IEventBus>()!;
        var debug = regs.Resolve<IDebugService>()!;

        var prices = new PriceProvider(
            [.. leveledPriceKeys.Select(Configuration<LeveledPricesConfig>)],
            [.. parametricPriceKeys.Select(Configuration<ParametricPricesConfig>)], LogsService);
        var diceCap = new DiceMaxRechargeValueProvider(profile, projectConfig,
            nameof(RingrollProjectConfigKeyEnum.Economy_DiceRechargeThreshold), nameof(RegistryKeyEnum.DiceRechargeMaxIndexInt));
        var rechargers = new RechargerFactory(new Dictionary<string, RechargeContext> { [GameCurrencyConsts.DICE] = new(diceCap) },
            dateTime, regs.Resolve<IEngineLifecycle>()!, regs.Resolve<ILocalDatabaseService>()!, LogsService);

        var strategies = new PurchaseButtonStrategyFactory();
        strategies.Register(PurchaseButtonStrategyEnum.GameCurrency, new ByGameCurrencyPurchaseStrategyCreator(regs));
        strategies.Register(PurchaseButtonStrategyEnum.GameCurrencyPercent, new ByGameCurrencyPercentPurchaseStrategyCreator(regs));
        regs.Bind(strategies);

        var service = new GameCurrencyService(
            Configuration<SoftBalanceRechargeConfig>(nameof(GameCurrenciesProjectConfigKeyEnum.Economy_BalanceRecharge)),
            Configuration<PercentConfig>(nameof(RingrollProjectConfigKeyEnum.Economy_PercentConfig)),
            profile, prices, dateTime, rechargers, eventBus, debug, strategies, serviceInitArgs, LogsService);
        regs.Bind<IGameCurrencyService>(service);
        debug.AddDebugPanel(new DebugPanelConfigurer_GameCurrencies(service, debug));

        if (regs.Resolve<IAnalyticsService>() is not { } analytics) return;
        // The event bus keeps them alive.
        _ = new SoftPurchaseSuccessAnalyticsPoint(analytics, eventBus);
        _ = new SoftPurchaseNotEnoughAnalyticsPoint(analytics, eventBus, service);
        _ = new GameBalanceChangedAnalyticsPoint(analytics, eventBus);

        IConfigProxy<T> Configuration<T>(string key) => new KeyedConfigProxy<T>(key, projectConfig);
    }
}
