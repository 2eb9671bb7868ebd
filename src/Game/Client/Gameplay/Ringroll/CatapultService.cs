using System.Globalization;
using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Screens;
using Core.Coroutines;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Catapult;

public interface ICatapultService
{
    /// <summary>The time until the landing, as the player reads it.</summary>
    event Action<string>? FlyTimeElapsed;

    /// <summary>The token is in the air, and has not been called back.</summary>
    bool IsFlying { get; }

    event Action? IsFlyingChanged;

    /// <summary>Lets the token land now. Does nothing unless it flies.</summary>
    void SkipFlyTime();

    /// <param name="elapsed">Seconds that are left.</param>
    /// <param name="totalTime">Seconds of the whole flight.</param>
    void SetTimeElapsed(float elapsed, float totalTime);
}

/// <summary>Throws the token out of sight and lets it come down where it stood. The roll that led to it waits for the landing.</summary>
public sealed class CatapultService(
    IConfigProxy<CatapultConfig> config, IRingrollActivity activity, ICoroutineService coroutineService, IFrameTickEvents frames, ILogsService logsService)
    : ICatapultService, IRewardApplier
{
    /// <summary>Seconds that the throw takes, and the landing.</summary>
    const float AnimationDuration = 1;

    readonly EventWrapper _skipEvent = new();

    public event Action<string>? FlyTimeElapsed;
    public event Action? IsFlyingChanged;

    public bool IsFlying
    {
        get;
        private set
        {
            field = value;
            IsFlyingChanged?.Invoke();
        }
    }

    public bool Apply(RewardEntity rewardEntity, string requestPoint)
    {
        if (rewardEntity is not CustomActionRewardData { ActionTypeParsed: RewardActionTypeEnum.Catapult }) return false;
        DoCatapult(rewardEntity.Callback);
        return true;
    }

    public void SkipFlyTime() => _skipEvent.Raise();

    public void SetTimeElapsed(float elapsed, float totalTime) =>
        FlyTimeElapsed?.Invoke(TimeSpan.FromSeconds(MathF.Max(0, elapsed)).ToString(@"mm\:ss", CultureInfo.InvariantCulture));

    void DoCatapult(Callback? callback)
    {
        var chain = new ChainWrapper<CallbackChainParams>();
        chain.AppendLast(SetViewState(RingrollViewStateEnum.catapult));
        chain.AppendLast(PlayOnSlot(SlotAnimationTypeEnum.catapult_start));
        chain.AppendLast(PlayOnToken(ActorAnimationTypeEnum.catapult_start));
        chain.AppendLast(Do(() => IsFlying = true));
        chain.AppendLast(new WaitCatapultJumpChainHandler(config.Config.TimeInAir, frames, this, _skipEvent, logsService));
        chain.AppendLast(Do(() => IsFlying = false));
        chain.AppendLast(SetViewState(RingrollViewStateEnum.idle));
        chain.AppendLast(PlayOnSlot(SlotAnimationTypeEnum.catapult_end));
        chain.AppendLast(PlayOnToken(ActorAnimationTypeEnum.catapult_end));
        // Without an error callback the chain skips a step that fails, so the token lands in any case.
        chain.Run(new(new(() => callback?.Success())));
    }

    ActionChainHandler Do(Action action) => new(action, logsService);

    ActionChainHandler SetViewState(RingrollViewStateEnum state) => Do(() => activity.ActivityScreenController.SetViewState(state.ToString()));

    PlayAnimationChainHandler PlayOnSlot(SlotAnimationTypeEnum animation) => new(
        activity.GetCurrentSlotViewModel().View?.Animator, coroutineService, new(animation.ToString(), 1, 0, AnimationDuration), logsService,
        waitAnimationEnd: false);

    ActionChainHandler PlayOnToken(ActorAnimationTypeEnum animation) =>
        Do(() => activity.ActorViewController.PlayContainerAnimation(animation.ToString(), AnimationDuration));
}

/// <summary>Waits until the token's time in the air is over, or somebody calls it back.</summary>
public sealed class WaitCatapultJumpChainHandler(
    float duration, IFrameTickEvents frames, ICatapultService catapultService, EventWrapper skipEvent, ILogsService logsService)
    : ChainHandler(logsService)
{
    readonly float _totalTime = duration;
    float _left = duration;
    ChainParams? _args;

    protected override void LocalChainStepRun(ChainParams args)
    {
        _args = args;
        frames.FrameTick += OnFrame;
        skipEvent.Raised += OnSkip;
    }

    protected override void OnDispose()
    {
        frames.FrameTick -= OnFrame;
        skipEvent.Raised -= OnSkip;
    }

    void OnFrame(float delta)
    {
        _left -= delta;
        catapultService.SetTimeElapsed(_left, _totalTime);
        if (_left <= 0) TryRunNext(_args!);
    }

    void OnSkip() => TryRunNext(_args!);
}

public enum CatapultPurchasePointEnum { SkipCatapult = 0 }

public sealed class CatapultPurchaseDescriptionProvider : IPurchaseDescriptionProvider
{
    public PurchaseRequestDescription GetDescription() => new CatapultSkipPurchaseRequestDescription();
}

public sealed class CatapultSkipPurchaseRequestDescription() : PurchaseRequestDescription(nameof(CatapultPurchasePointEnum.SkipCatapult))
{
    public override string GetProductId() => RingrollProductConsts.PRODUCT_ID_CATAPULTSKIP;
    public override int GetProductLevel() => 0;
}

public sealed record CatapultConfig
{
    /// <summary>Seconds.</summary>
    public float TimeInAir { get; init; }
}

public sealed class RingrollCatapultInitializer(IRegs regs, IRingrollActivity activity, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var service = new CatapultService(
            regs.Config<CatapultConfig>(RingrollProjectConfigKeyEnum.Catapult),
            activity, regs.Need<ICoroutineService>(), regs.Need<IEngineLifecycle>(), LogsService);
        regs.Bind<ICatapultService>(service);
        regs.Need<IRewardsService>().RegisterApplier(service);
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
