using Client.Gameplay.Ringroll.Configuration;
using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Gameplay.Currencies.PriceTables;
using Gameplay.Currencies.Purchases;
using Services.Ads;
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
        regs.Need<IJsonParserService>().RegisterConverter<ParametricPriceConfig>(new ParametricPriceConfigBodyConverter());
        ConditionRegistry.Register<IsEnoughToSoftPurchaseConditionConfig>(
            GlobalConditionTypeEnum.IsEnoughToSoftPurchase,
            regs => new IsEnoughToSoftPurchaseConditionRuntimeFactory(regs.Need<IGameCurrencyService>(), LogsService));
        ConditionRegistry.Register<BalanceValueReachedConditionConfig>(
            GlobalConditionTypeEnum.BalanceValueReached,
            regs => new BalanceValueReachedConditionRuntimeFactory(regs.Need<IGameCurrencyService>(), LogsService));
    }

    protected override void DoInstallStep0()
    {
        var projectConfig = regs.Need<IProjectConfigService>();
        projectConfig.RegisterDefaultValues(GameCurrencyConsts.DEFAULT_CONFIGS);
        var profile = regs.Need<IProfileService>();
        var dateTime = regs.Need<IDateTimeService>();
        var eventBus = regs.Need<IEventBus>();
        var debug = regs.Need<IDebugService>();

        var prices = new PriceProvider(
            [.. leveledPriceKeys.Select(key => regs.Config<LeveledPricesConfig>(key))],
            [.. parametricPriceKeys.Select(key => regs.Config<ParametricPricesConfig>(key))], LogsService);
        var diceCap = new DiceMaxRechargeValueProvider(profile, projectConfig,
            nameof(RingrollProjectConfigKeyEnum.Economy_DiceRechargeThreshold), nameof(RegistryKeyEnum.DiceRechargeMaxIndexInt));
        var rechargers = new RechargerFactory(new Dictionary<string, RechargeContext> { [GameCurrencyConsts.DICE] = new(diceCap) },
            dateTime, regs.Need<IEngineLifecycle>(), regs.Need<ILocalDatabaseService>(), LogsService);

        var strategies = new PurchaseButtonStrategyFactory();
        strategies.Register(PurchaseButtonStrategyEnum.GameCurrency, new ByGameCurrencyPurchaseStrategyCreator(regs));
        strategies.Register(PurchaseButtonStrategyEnum.GameCurrencyPercent, new ByGameCurrencyPercentPurchaseStrategyCreator(regs));
        strategies.Register(PurchaseButtonStrategyEnum.ByWatchAds, new ByWatchAdsPurchaseStrategyCreator(regs));
        regs.Bind(strategies);

        var service = new GameCurrencyService(
            regs.Config<SoftBalanceRechargeConfig>(GameCurrenciesProjectConfigKeyEnum.Economy_BalanceRecharge),
            regs.Config<PercentConfig>(RingrollProjectConfigKeyEnum.Economy_PercentConfig),
            profile, prices, dateTime, rechargers, eventBus, debug, strategies, serviceInitArgs, LogsService);
        regs.Bind<IGameCurrencyService>(service);
        debug.AddDebugPanel(new DebugPanelConfigurer_GameCurrencies(service, debug));

        if (regs.Resolve<IAnalyticsService>() is not { } analytics) return;
        // The event bus keeps them alive.
        _ = new SoftPurchaseSuccessAnalyticsPoint(analytics, eventBus);
        _ = new SoftPurchaseNotEnoughAnalyticsPoint(analytics, eventBus, service);
        _ = new GameBalanceChangedAnalyticsPoint(analytics, eventBus);
    }
}
