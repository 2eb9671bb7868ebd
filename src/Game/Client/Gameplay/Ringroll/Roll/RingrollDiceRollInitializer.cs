using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Analytics;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Roll.DiceCalculations;
using Client.Gameplay.Ringroll.RollMultiplier;
using Client.Gameplay.Ringroll.Speedups;
using Core.Audio;
using Core.Cameras;
using Core.Coroutines;
using Core.Probabilities;
using Core.RandomValues;
using Core.UI.Tooltips;
using Gameplay.Conditions;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Services.Analytics;
using Services.Commands.Server;
using Services.Configuration;
using Services.Profile;
using Services.Profile.Inventory;
using Services.Storage.Session;

namespace Client.Gameplay.Ringroll.Roll;

/// <summary>Comes behind the field, the dice and the token, which a roll moves.</summary>
public sealed class RingrollDiceRollInitializer(IRegs regs, IRingrollActivity activity, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var (diceConfig, economyConfig) = (Config<DiceRollConfig>(RingrollProjectConfigKeyEnum.DiceRoll),
            Config<EconomyDiceRollingConfig>(RingrollProjectConfigKeyEnum.Economy_DiceRoll));
        var (profile, multipliers, speedups) = (Get<IProfileService>(), Get<IRollMultiplierService>(), Get<ISpeedupService>());

        var numbers = new RollNumbersSelector(
            Get<IRandomService>(), Get<IProbabilityService>(), diceConfig, economyConfig, activity.FieldController, activity.FieldController,
            RollNumbersSelector.WeightsByConditions(economyConfig, Get<IGameConditionsService>()), LogsService);
        var rolls = new RollInfoProvider(multipliers, activity.FieldController, numbers, LogsService);
        var boosters = new RollBoosters(
            activity, speedups, multipliers, Get<IInventoryService>(), Get<IAudioService>(), Get<ITooltipsService>(), Get<ICameraService>());
        var presenter = new RollPresenter(
            activity, new(Get<IProjectConfigService>()), Get<ICameraService>(), Get<IRewardsService>(), profile, Get<ISessionDataStorage>(),
            Get<ICoroutineService>(), speedups, Config<DiceRollAnimConfig>(RingrollProjectConfigKeyEnum.DiceRollAnimConfig),
            Config<RingrollActorConfig>(RingrollProjectConfigKeyEnum.RingrollActorConfig), LogsService);

        regs.Bind<IRollNumbersSelector>(numbers);
        regs.Bind<IRollInfoProvider>(rolls);
        var service = new DiceRollService(
            rolls, boosters, presenter, diceConfig, multipliers, Get<IGameCurrencyService>(), profile, Get<IServerService>(), Get<IEventBus>(), LogsService);
        regs.Bind<IDiceRollService>(service);
        _ = new DiceRollStartAnalyticsPoint(service, Get<IAnalyticsService>());
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);

    T Get<T>() => regs.Resolve<T>()!;
    KeyedConfigProxy<T> Config<T>(RingrollProjectConfigKeyEnum key) => new(key.ToString(), regs.Resolve<IProjectConfigService>()!);
}
