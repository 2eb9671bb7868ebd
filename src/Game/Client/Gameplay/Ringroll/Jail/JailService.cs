using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Dices;
using Client.Gameplay.Ringroll.Roll.DiceCalculations;
using Core.Cameras;
using Core.Coroutines;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Ads;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Jail;

public interface IJailService
{
    JailConfig Config { get; }

    /// <summary>Throws that a visit allows.</summary>
    int JailTriesCount { get; }

    /// <summary>The whole visit. Succeeds when the player has thrown equal dice, fails when they had to pay.</summary>
    void StartJail(Callback callback);

    /// <summary>Asks whether the player may leave without the fee, for example after an advertisement. Nothing calls it so far.</summary>
    void TryFreeExit(Callback callback);

    /// <summary>One throw; run it with <see cref="JailParameters"/>.</summary>
    ChainWrapper<CallbackChainParams> CreateRollChain();
}

/// <summary>
/// Sends the player to jail. The visit is a command of its own after the roll that led there, so that nothing else happens meanwhile and automatic
/// rolling continues after it.
/// </summary>
public sealed class JailService(IConfigProxy<JailConfig> config, JailPresenter presenter, IJailFreeExitStrategy freeExit, IServerService serverService)
    : IJailService, IRewardApplier, IGameCommandExecutor
{
    public JailConfig Config => config.Config;
    public int JailTriesCount => Config.TriesCount;

    public bool Apply(RewardEntity rewardEntity, string requestPoint)
    {
        if (rewardEntity is not CustomActionRewardData { ActionTypeParsed: RewardActionTypeEnum.GoToJail }) return false;
        GoToJail();
        rewardEntity.Callback?.Success();
        return true;
    }

    public void GoToJail() => serverService.TryRequest(new DefaultServerCommandRequest(nameof(GameCommandEnum.GoToJail), new()));

    public void ExecuteCommand(CommandExecutionParams args)
    {
        if (args.CommandName == nameof(GameCommandEnum.GoToJail)) StartJail(args.Callback.ToDefaultCallback(CommandResult.Success, CommandResult.Fail));
        else args.Callback.Done(CommandResult.Fail);
    }

    public void StartJail(Callback callback) => presenter.ShowVisit(Config, callback);

    public void TryFreeExit(Callback callback) => freeExit.Exit(callback);

    public ChainWrapper<CallbackChainParams> CreateRollChain() => presenter.CreateRollChain(Config);
}

/// <summary>A way out of jail that costs no money.</summary>
public interface IJailFreeExitStrategy
{
    /// <param name="callback">Succeeds when the player may go.</param>
    void Exit(Callback callback);
}

/// <param name="adsService">Null where there are no advertisements.</param>
public sealed class WatchAdJailFreeExitStrategy(IAdsService? adsService) : IJailFreeExitStrategy
{
    public void Exit(Callback callback)
    {
        if (adsService is null) Refuse();
        else adsService.RunAdCommand(new(
            nameof(AdLocationClientEnum.JailExit), new(callback.Error, rewardReceivedCallback: callback.Success, skippedCallback: Refuse), ""));

        void Refuse() => callback.Error(new CommonFailArgs(FailReasonEnum.NotAvailable, "Nothing was watched."));
    }
}

public sealed class JailPenaltyDescriptionProvider : IPurchaseDescriptionProvider
{
    public PurchaseRequestDescription GetDescription() => new JailPenaltyPurchaseRequestDescription();
}

public sealed class JailPenaltyPurchaseRequestDescription() : PurchaseRequestDescription("default")
{
    public override string GetProductId() => RingrollProductConsts.PRODUCT_ID_JAILPENALTY;
    public override int GetProductLevel() => 0;
}

/// <summary>A visit to the jail. Times in seconds.</summary>
public sealed record JailConfig
{
    public int TriesCount { get; init; } = 3;

    /// <summary>Name of a <see cref="DiceViewTypeEnum"/> value.</summary>
    public string DiceType { get; init; } = nameof(DiceViewTypeEnum.gold);

    public float PopupSkipDelay { get; init; } = 8;
    public float RewardsSkipDelay { get; init; } = 3;
    public float ActorToIdleDuration { get; init; } = 0.06f;
    public int DicesCount { get; init; } = 2;
    public float SkipTryTimeInSec { get; init; } = 8;
    public float SkipFailTimeInSec { get; init; } = 3;
    public float TooltipSize { get; init; } = 3.2f;
    public float TooltipDuration { get; init; } = 2;
}

public sealed record EconomyJailConfig
{
    public RewardEntity[] SuccessRewards { get; init; } = [];
}

/// <summary>Must come after the dice rolling, which it uses, and before the board's screen, which needs the jail service.</summary>
public sealed class RingrollJailInitializer(IRegs regs, IRingrollActivity activity, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var presenter = new JailPresenter(
            activity, regs.Need<IRollInfoProvider>(), new(regs.Need<IProjectConfigService>()), regs.Need<ICameraService>(), regs.Need<ICoroutineService>(),
            regs.Need<ITooltipsService>(), regs.Need<ILocalizationService>(), LogsService);
        var service = new JailService(
            regs.Config<JailConfig>(RingrollProjectConfigKeyEnum.JailViewConfig), presenter,
            new WatchAdJailFreeExitStrategy(regs.Resolve<IAdsService>()), regs.Need<IServerService>());
        regs.Bind<IJailService>(service);
        regs.Need<IRewardsService>().RegisterApplier(service);
        regs.Need<IGameCommandsService>().RegisterExecutor(nameof(GameCommandEnum.GoToJail), service);
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
