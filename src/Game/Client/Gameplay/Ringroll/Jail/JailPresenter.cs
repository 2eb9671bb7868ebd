using System.Numerics;
using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Dices;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Jail.Chains;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.Ringroll.Roll.Chains;
using Client.Gameplay.Ringroll.Roll.DiceCalculations;
using Client.Gameplay.Ringroll.Screens;
using Core.Cameras;
using Core.Coroutines;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Core.Utilities;

namespace Client.Gameplay.Ringroll.Jail;

/// <summary>Shows a visit to the jail and the throws in it, step by step. A step that fails is left out.</summary>
public sealed class JailPresenter(
    IRingrollActivity activity, IRollInfoProvider rollInfoProvider, RollCameras cameras, ICameraService cameraService, ICoroutineService coroutineService,
    ITooltipsService tooltipsService, ILocalizationService localizationService, ILogsService logsService)
{
    // Seconds.
    const float EnterDuration = 0.12f, LockedInDelay = 0.4f, LockedInDuration = 1, ExitDuration = 0.14f, DiceRollDuration = 1, IntervalBetweenDices = 0.5f;

    /// <summary>The camera looks at a place between the token and the middle of the board.</summary>
    const float FollowShare = 0.8f;

    /// <summary>How far above the dice their result is shown, as a share of the screen's height.</summary>
    const float ResultHeight = 0.17f;

    /// <param name="config">The rules of this visit.</param>
    /// <param name="callback">Succeeds after a double, fails after a fee.</param>
    public void ShowVisit(JailConfig config, Callback callback)
    {
        var chain = new ChainWrapper<CallbackChainParams>();
        chain.AppendLast(SetViewState(RingrollViewStateEnum.jail));
        chain.AppendLast(PlayOnSlot(SlotAnimationTypeEnum.enter, EnterDuration));
        chain.AppendLast(new DelaySecondsChainHandler(LockedInDelay, coroutineService, logsService));
        chain.AppendLast(Do(() => activity.ActorViewController.PlayContainerAnimation(nameof(ActorAnimationTypeEnum.jail), LockedInDuration)));
        chain.AppendLast(new FollowCameraChainHandler(
            () => activity.ActorViewController.ActorCoordsZeroY * FollowShare, cameraService, cameras.DiceZoom, cameras.FollowMove, cameras.FollowRotation,
            logsService));
        chain.AppendLast(new SetDiceSkinChainHandler(
            activity.DicesController, Enum.TryParse(config.DiceType, out DiceViewTypeEnum look) ? look : null, logsService));
        chain.AppendLast(new JailScreenRollChainHandler(() => activity.ActivityScreenController.JailViewModel, logsService));
        chain.AppendLast(new SetDiceSkinChainHandler(activity.DicesController, null, logsService));
        chain.AppendLast(new IdleCameraChainHandler(cameraService, cameras, logsService));
        chain.AppendLast(PlayOnSlot(SlotAnimationTypeEnum.exit, ExitDuration));
        chain.AppendLast(Do(() => activity.ActorViewController.ActorContainerView.Animator.CrossFade(
            nameof(ActorAnimationTypeEnum.idle), config.ActorToIdleDuration)));
        chain.AppendLast(SetViewState(RingrollViewStateEnum.idle));

        JailParameters? visit = null;
        visit = new(new(() =>
        {
            if (visit!.JailExitResult == JailExitTypeEnum.Success) callback.Success();
            else callback.Error(new CommonFailArgs(FailReasonEnum.Unknown, "The fee was paid."));
        }));
        chain.Run(visit);
    }

    /// <summary>The result of the throw is decided at once. The chain only shows it.</summary>
    public ChainWrapper<CallbackChainParams> CreateRollChain(JailConfig config)
    {
        var roll = rollInfoProvider.GenerateRollInfo(
            activity.GetCurrentSlotViewModel().SlotIndex, Math.Max(1, config.DicesCount), DiceRollSelectionEnum.Random);
        var chain = new ChainWrapper<CallbackChainParams>();
        chain.AppendLast(new RunDiceAnimationChainHandler(
            activity.DicesController, activity.ActorViewController, roll, DiceRollDuration, IntervalBetweenDices, logsService));
        chain.AppendLast(Do(() => ShowResult(roll, config)));
        chain.AppendLast(new JailCheckExitChainHandler(roll, logsService));
        return chain;
    }

    void ShowResult(DiceRollInfo roll, JailConfig config)
    {
        string layout = localizationService.Get(
            roll.AllAreEqual() ? LocalizationConsts.RINGROLL_JAIL_WIN_TOOLTIP_LAYOUT : LocalizationConsts.RINGROLL_JAIL_FAIL_TOOLTIP_LAYOUT);
        var dice = cameraService.ActiveCamera?.CameraInst.WorldToScreen(activity.DicesController.DiceCenterCoords) ?? ScreenUtils.CenterCoords;
        tooltipsService.ShowTooltip(new TextOnlyTooltipShowParams(
            layout.FormatSafely(roll.DiceNumbers[0], roll.DiceNumbers[^1]), TooltipTypeEnum.label,
            new Vector3(ScreenUtils.ScreenWidth / 2, dice.Y + ScreenUtils.ScreenHeight * ResultHeight, 0),
            config.TooltipSize, config.TooltipDuration));
    }

    ActionChainHandler Do(Action action) => new(action, logsService);

    ActionChainHandler SetViewState(RingrollViewStateEnum state) => Do(() => activity.ActivityScreenController.SetViewState(state.ToString()));

    PlayAnimationChainHandler PlayOnSlot(SlotAnimationTypeEnum animation, float duration) => new(
        activity.FieldController.GetSlotViewModel<BaseSlotViewModel>(SlotTypeEnum.Jail)?.View?.Animator, coroutineService,
        new(animation.ToString(), 1, 0, duration), logsService, waitAnimationEnd: false);
}

public enum JailExitTypeEnum { Success = 0, Failed = 1 }

/// <summary>The parameters of the chains that show a visit to the jail and each throw in it.</summary>
/// <param name="callback">Told of the end.</param>
/// <param name="diceMatchSuccess">The dice of a throw are equal.</param>
/// <param name="diceMatchFailed">They are not.</param>
public sealed class JailParameters(Callback? callback, Action? diceMatchSuccess = null, Action? diceMatchFailed = null) : CallbackChainParams(callback)
{
    public JailExitTypeEnum JailExitResult { get; set; } = JailExitTypeEnum.Failed;

    public void DicesEqualSuccess() => diceMatchSuccess?.Invoke();
    public void DicesEqualFail() => diceMatchFailed?.Invoke();
}
