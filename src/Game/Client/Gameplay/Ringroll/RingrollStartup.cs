using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Actor.Init;
using Client.Gameplay.Ringroll.Catapult;
using Client.Gameplay.Ringroll.Chargers;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Dices;
using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.InSlotItems;
using Client.Gameplay.Ringroll.Jail;
using Client.Gameplay.Ringroll.Market;
using Client.Gameplay.Ringroll.Profile;
using Client.Gameplay.Ringroll.Pushes;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.Ringroll.Screens;
using Client.Gameplay.Ringroll.Table;
using Core.Coroutines;
using Gameplay.Currencies;
using Gameplay.Currencies.PriceTables;
using Services.Configuration;
using Services.JsonSerialization;
using Services.Profile;
using Services.PushNotifications;

namespace Client.Gameplay.Ringroll;

/// <summary>Makes the board's records, defaults and prices known before the board itself exists: the wallet and the shop need them too.</summary>
public sealed class RingrollIniter(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        regs.Need<IJsonParserService>().RegisterConverter<RingrollSlotConfig>(new SlotTypeConverter());
        ProfileComponentRegistry.Register<RingrollProfileComponent>();
        ProfileComponentRegistry.Register<RingrollActorProfileComponent>();
        ProfileComponentRegistry.Register<DiceProfileComponent>();
        PushSchedulersTypeConverter.Register<BalanceRechargePushSchedulerConfig>(PushSchedulerGroupEnum.DiceRecharge);
    }

    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(RingrollConsts.DEFAULT_CONFIGS);
        regs.Need<IGameCurrencyService>().RegisterPrices(
            regs.Config<LeveledPricesConfig>(RingrollProjectConfigKeyEnum.Economy_RingrollPrices));
    }
}

/// <summary>
/// The steps that build the board, in order. All are bound before the first one runs, and each can use what those above it have bound. The board
/// works without the optional ones.
/// </summary>
static class RingrollStartup
{
    public static List<InitChainHandler> Create(
        RingrollActivity activity, IRegs regs, IConfigProxy<RingrollConfig> config, Action complete, ILogsService logs) =>
    [
        new RingrollMarketInitializer(regs, logs),
        new RingrollChargerInitializer(regs, activity, logs),
        new RingrollInSlotItemsIniter(regs, logs),
        new RingrollFieldInitializer(regs, activity, activity.Root, logs),
        new RingrollTableInitChainHandler(regs, activity, config, logs) { IsOptional = true },
        new RingrollDiceInitializer(regs, activity, activity.Root, logs),
        new RingrollActorInitializer(regs, activity, activity.Root, logs),
        new RingrollDiceRollInitializer(regs, activity, logs),
        new RingrollCatapultInitializer(regs, activity, logs),
        new RingrollJailInitializer(regs, activity, logs),
        new RingrollUIInitializer(regs, activity, activity.Root, logs),
        new FramesDelayChainHandler(regs.Need<ICoroutineService>(), 1, logs),
        new ActionInitChainHandler(complete, logs),
    ];
}
