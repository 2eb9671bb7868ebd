using System.Globalization;
using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Field.Items;
using Client.Gameplay.Ringroll.Screens;
using Core.Coroutines;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Catapult;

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
        FlyTimeElapsed?.Invoke(TimeSpan.FromSeconds(Math.Max(0, elapsed)).ToString(@"mm\:ss", CultureInfo.InvariantCulture));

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
        // Nobody listens for errors here: a step that fails is left out, and the token lands all the same.
        chain.Run(new(new(() => callback?.Success())));
    }

    ActionChainHandler Do(Action action) => new(action, logsService);

    ActionChainHandler SetViewState(RingrollViewStateEnum state) => Do(() => activity.ActivityScreenController.SetViewState(state.ToString()));

    PlayAnimationChainHandler PlayOnSlot(SlotAnimationTypeEnum animation) => new(
        activity.GetCurrentSlotViewModel().View?.Animator, coroutineService, new(animation.ToString(), 1, 0, AnimationDuration), logsService, waitAnimationEnd: false);

    ActionChainHandler PlayOnToken(ActorAnimationTypeEnum animation) =>
        Do(() => activity.ActorViewController.PlayContainerAnimation(animation.ToString(), AnimationDuration));
}
