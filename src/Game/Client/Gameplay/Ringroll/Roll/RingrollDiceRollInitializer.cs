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

/// <summary>Must come after the field, the dice and the token, which it uses.</summary>
public sealed class RingrollDiceRollInitializer(IRegs regs, IRingrollActivity activity, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var (diceConfig, economyConfig) = (regs.Config<DiceRollConfig>(RingrollProjectConfigKeyEnum.DiceRoll),
            regs.Config<EconomyDiceRollingConfig>(RingrollProjectConfigKeyEnum.Economy_DiceRoll));
        var (profile, multipliers, speedups) = (regs.Need<IProfileService>(), regs.Need<IRollMultiplierService>(), regs.Need<ISpeedupService>());

        var numbers = new RollNumbersSelector(
            regs.Need<IRandomService>(), regs.Need<IProbabilityService>(), diceConfig, economyConfig, activity.FieldController, activity.FieldController,
            RollNumbersSelector.WeightsByConditions(economyConfig, regs.Need<IGameConditionsService>()), LogsService);
        var rolls = new RollInfoProvider(multipliers, activity.FieldController, numbers, LogsService);
        var boosters = new RollBoosters(
            activity, speedups, multipliers, regs.Need<IInventoryService>(), regs.Need<IAudioService>(), regs.Need<ITooltipsService>(),
            regs.Need<ICameraService>());
        var presenter = new RollPresenter(
            activity, new(regs.Need<IProjectConfigService>()), regs.Need<ICameraService>(), regs.Need<IRewardsService>(), profile,
            regs.Need<ISessionDataStorage>(), regs.Need<ICoroutineService>(), speedups,
            regs.Config<DiceRollAnimConfig>(RingrollProjectConfigKeyEnum.DiceRollAnimConfig),
            regs.Config<RingrollActorConfig>(RingrollProjectConfigKeyEnum.RingrollActorConfig), LogsService);

        regs.Bind<IRollNumbersSelector>(numbers);
        regs.Bind<IRollInfoProvider>(rolls);
        var service = new DiceRollService(
            rolls, boosters, presenter, diceConfig, multipliers, regs.Need<IGameCurrencyService>(), profile, regs.Need<IServerService>(),
            regs.Need<IEventBus>(), LogsService);
        regs.Need<IEngineLifecycle>().AppQuit += service.TellEnd;
        regs.Bind<IDiceRollService>(service);
        _ = new DiceRollStartAnalyticsPoint(service, regs.Need<IAnalyticsService>());
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
