using Client.Gameplay.Ringroll;
using Gameplay.Conditions;
using Gameplay.Currencies;
using Gameplay.Currencies.PriceTables;
using Services.Configuration;

namespace Features.PlayerLevels;

public sealed class PlayerLevelInit(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoPreInstall() => ConditionRegistry.Register<PlayerLevelNextLevelReachedConditionConfig>(
        GlobalConditionTypeEnum.PlayerLevelNextLevelReached, static regs => new PlayerLevelNextLevelReachedConditionRuntimeFactory(regs));

    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(PlayerLevelConsts.DEFAULT_CONFIGS);
        regs.Need<IGameCurrencyService>().RegisterPrices(regs.Config<LeveledPricesConfig>(PlayerLevelProjectConfigKeyEnum.Economy_PlayerLevelPrices));
        regs.Bind<IPlayerLevelService>(new PlayerLevelService(
            regs, regs.Config<EconomyPlayerLevelsConfig>(PlayerLevelProjectConfigKeyEnum.Economy_PlayerLevelsConfig), new ExpCurrencyId(),
            new PlayerLevelPurchaseRequestDescriptionFactory(), RingrollProductConsts.PRODUCT_ID_PLAYERLEVEL, serviceInitParams, LogsService));
    }
}
